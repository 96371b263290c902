const waiting = new Set<() => void>();

/** Takes every drag on the app and every change of its page. */
export function noteMove() {
  for (const action of waiting) action();
}

/** Runs `action` at each move until stopped. Whoever moves the page is about to touch nothing that `action` could push away. */
export function onMove(action: () => void) {
  waiting.add(action);
  return () => {
    waiting.delete(action);
  };
}

/** What `answer` brings, but only with the first move after it. */
export async function withNextMove<Result>(answer: Promise<Result>) {
  const result = await answer;
  return new Promise<Result>((resolve) => {
    const stop = onMove(() => {
      stop();
      resolve(result);
    });
  });
}
