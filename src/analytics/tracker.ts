const dropFailure = () => undefined;

/** Starts a report that can neither fail nor delay its caller: it gives nothing to wait for. */
export function tracker<Args extends unknown[]>(report: (...args: Args) => unknown) {
  const run = async (...args: Args) => report(...args);
  return (...args: Args): void => {
    run(...args).catch(dropFailure);
  };
}
