import type { ApiFailure } from '@/types/api';
import { isRefusal, toApiFailure } from '@/utils/failure';
import type { Answer } from './request';

/**
 * Sends a change. Without an answer, or when the service broke down, it may have been made all the same:
 * `findOut` then gives what the answer would have held, or nothing if it was not made.
 */
export const orFindOut =
  <Payload>(
    send: () => Promise<Answer<Payload>>,
    findOut: (failure: ApiFailure) => Promise<Answer<Payload> | undefined>,
  ) =>
  async () => {
    try {
      return await send();
    } catch (error) {
      const failure = toApiFailure(error);
      const found = isRefusal(failure) ? undefined : await findOut(failure);
      if (found) return found;
      throw error;
    }
  };
