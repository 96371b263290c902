const waiting = new Set<() => void>();

/** Takes every drag on the app and every change of its page. */
export function noteMove() {
  for (const action of waiting) action();
}

/** For what would push away the thing that a finger is about to touch: who moves the page is about to touch nothing. */
export function onMove(action: () => void) {
  waiting.add(action);
  return () => {
    waiting.delete(action);
  };
}
