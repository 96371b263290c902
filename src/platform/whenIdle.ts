// A screen that never goes idle still gets its work done.
const LATEST_MS = 500;

/** Runs the task once rendering and answers leave the thread idle. Returns the way to cancel it. */
export function whenIdle(task: () => void) {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(task);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(() => task(), { timeout: LATEST_MS });
  return () => cancelIdleCallback(handle);
}
