import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useHardwareBack } from '@/hooks/useHardwareBack';
import type { FilterScreenState } from '@/types/filters';

/** A filter screen's edits, starting from what it applied last, and which of its two pages shows. */
export function useFilterScreen(applied: FilterScreenState | null, empty: FilterScreenState) {
  const [state, setState] = useState(applied ?? empty);
  const [isPicking, setPicking] = useState(false);

  function goNext(toPicker: boolean) {
    Keyboard.dismiss();
    setPicking(toPicker);
  }

  useHardwareBack(() => {
    if (isPicking) goNext(false);
    return isPicking;
  });

  return {
    state,
    edit: (change: Partial<FilterScreenState>) => setState((held) => ({ ...held, ...change })),
    isPicking,
    handleViewAll: () => goNext(true),
    closePicker: () => goNext(false),
  };
}

export type FilterScreenModel = ReturnType<typeof useFilterScreen>;
