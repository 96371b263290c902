/** Waits for an operation, but no longer than `ms`. */
export const atMost = <Result>(ms: number, operation: Promise<Result>) =>
  Promise.race([operation, new Promise<undefined>((resolve) => setTimeout(resolve, ms))]);
