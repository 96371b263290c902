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

/**
 * Waits for several answers, but goes on without those that keep it waiting for too long after the last one. Few
 * requests run at a time, so on a slow line the others come much later than the first.
 */
export async function allButStuck<Result>(answers: Promise<Result>[]) {
  const results = answers.map((): Result | undefined => undefined);
  const pending = new Map(answers.map((answer, at) => [at, answer.then((result) => ({ at, result }))]));
  while (pending.size > 0) {
    const next = await atMost(LONGEST_WAIT_MS, Promise.race(pending.values()));
    if (!next) break;
    results[next.at] = next.result;
    pending.delete(next.at);
  }
  return results;
}
