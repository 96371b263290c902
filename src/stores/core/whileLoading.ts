import { takeTicket } from './tickets';

/**
 * Keeps an operation's loading flag up for the whole of `work`, such as a change and the refetch that
 * follows it, so that a screen never shows the stale record in between as ready.
 */
export async function whileLoading<Flag extends `${string}Loading`, Result>(
  topic: NoInfer<Record<Flag, boolean>>,
  flag: Flag,
  work: () => Promise<Result>,
) {
  const ticket = takeTicket(topic, flag, { newestWins: false });
  topic[flag] = true;
  try {
    return await work();
  } finally {
    if (ticket.isValid() && ticket.release().wasLast) topic[flag] = false;
  }
}
