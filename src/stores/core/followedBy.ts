import type { Answer } from './request';
import { takeTicket } from './tickets';

/**
 * A call that, once it has succeeded, also waits for further steps, such as reloading what it changed.
 * The steps are dropped when the topic was reset meanwhile: they would load for a user who has left.
 */
export const followedBy =
  <Payload>(
    topic: object,
    call: () => Promise<Answer<Payload>>,
    ...steps: ((payload: Payload) => unknown)[]
  ) =>
  async () => {
    const ticket = takeTicket(topic, 'followedBy', { newestWins: false });
    try {
      const result = await call();
      for (const step of steps) {
        if (ticket.isValid() && result.data?.success !== false) await step(result.data?.data);
      }
      return result;
    } finally {
      ticket.release();
    }
  };
