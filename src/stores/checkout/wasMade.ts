import type { ApiFailure } from '@/types/api';
import { isTimeout, wasAnswered } from '@/utils/failure';

const PAUSE_MS = 1500;
const PATIENCE_MS = 30_000;

const pause = () => new Promise((resume) => setTimeout(resume, PAUSE_MS));

/** Until then, a record that is unchanged says nothing: a service that gave no answer may be at work. */
function settledAfter(failure: ApiFailure) {
  if (isTimeout(failure)) return PATIENCE_MS;
  return wasAnswered(failure) ? 0 : 2 * PAUSE_MS;
}

/**
 * Whether an order or a payment was made in spite of `failure`. Each `look` tells whether its record shows that, or
 * undefined if it cannot be fetched. If nobody can tell for half a minute, neither does this.
 */
export async function wasMade(failure: ApiFailure, look: () => Promise<boolean | undefined>) {
  const start = Date.now();
  for (;;) {
    const elapsed = Date.now() - start;
    const isMade = await look();
    if (isMade || elapsed >= (isMade === false ? settledAfter(failure) : PATIENCE_MS)) return isMade;
    await pause();
  }
}
