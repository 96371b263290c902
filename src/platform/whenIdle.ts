// A screen that never goes idle still gets its work done.
const IN_ANY_CASE: IdleRequestOptions = { timeout: 500 };

/** Runs the task once rendering and answers leave the thread idle. Returns the way to cancel it. */
export function whenIdle(task: () => void, options = IN_ANY_CASE) {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(task);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(() => task(), options);
  return () => cancelIdleCallback(handle);
}
