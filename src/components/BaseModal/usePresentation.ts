import { useState } from 'react';

interface Presentation {
  id: number;
  isClosing: boolean;
}

function createControls(onChange: (presentation: Presentation | null) => void) {
  let current: Presentation | null = null;
  let count = 0;

  function set(next: Presentation | null) {
    current = next;
    onChange(next);
  }

  return {
    present() {
      if (!current || current.isClosing) set({ id: ++count, isClosing: false });
    },
    dismiss() {
      if (current && !current.isClosing) set({ ...current, isClosing: true });
    },
    /** False when that presentation is already over, or a newer one has taken its place. */
    finish(id: number) {
      if (current?.id !== id) return false;
      set(null);
      return true;
    },
  };
}

/** Each presentation is a sheet of its own, so one can open while the last is still sliding away. */
export function usePresentation() {
  const [presentation, setPresentation] = useState<Presentation | null>(null);
  const [controls] = useState(() => createControls(setPresentation));
  return { presentation, ...controls };
}
