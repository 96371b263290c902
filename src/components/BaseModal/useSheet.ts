import { useState } from 'react';
import type { SheetHandle } from './types';

/** `sheet.present` opens `<BaseModal innerRef={sheet.ref} onClose={sheet.close} />`. The object never changes. */
export function useSheet() {
  const [sheet] = useState(() => {
    const ref: { current: SheetHandle | null } = { current: null };
    return { ref, present: () => ref.current?.present(), close: () => ref.current?.close() };
  });
  return sheet;
}

export type Sheet = ReturnType<typeof useSheet>;
