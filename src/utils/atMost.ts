/** How long a page waits for an answer before it shows the rest. On a slow line one takes six or seven seconds. */
export const LONGEST_WAIT_MS = 8000;

/** Waits for an operation, but no longer than `ms`. */
export async function atMost<Result>(ms: number, operation: Promise<Result>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), ms);
  });
  return Promise.race([operation, limit]).finally(() => clearTimeout(timer));
}
