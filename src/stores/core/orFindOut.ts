import { isRefusal, toApiFailure, wasAnswered } from '@/utils/failure';
import type { Answer } from './request';

/**
 * Sends a change. Without an answer, or when the service broke down, it may have been made all the same:
 * `findOut` then gives what the answer would have held, or nothing if it was not made.
 */
export const orFindOut =
  <Payload>(
    send: () => Promise<Answer<Payload>>,
    findOut: (looks: number) => Promise<Answer<Payload> | undefined>,
  ) =>
  async () => {
    try {
      return await send();
    } catch (error) {
      const failure = toApiFailure(error);
      // A service that gives no answer may still be at work.
      const found = isRefusal(failure) ? undefined : await findOut(wasAnswered(failure) ? 1 : 3);
      if (found) return found;
      throw error;
    }
  };
