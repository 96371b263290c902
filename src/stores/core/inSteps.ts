import type { ApiResult } from '@/types/api';
import { failureOfAnswer, RefusedAnswer } from '@/utils/failure';
import { takeTicket } from './tickets';

/** Sends one request of a longer read and gives its payload; a failure ends the read. */
export type Step = <Payload>(call: () => Promise<ApiResult<Payload>>) => Promise<Payload>;

/**
 * Makes one call, for `request`, of a read that takes several requests. Once superseded it sends no more:
 * its next request would cancel the twin that the newer read is waiting for.
 */
export const inSteps =
  <Result>(topic: object, operation: string, work: (step: Step) => Promise<Result>) =>
  async () => {
    const ticket = takeTicket(topic, `${operation} steps`, { newestWins: true });
    const step: Step = async (call) => {
      if (!ticket.isValid()) throw new Error('canceled');
      const { status, data: body } = await call();
      if (body?.success === false)
        throw new RefusedAnswer(failureOfAnswer(status, body, 'The back end refused'));
      return body?.data;
    };
    try {
      return { status: 200, data: { data: await work(step) } };
    } finally {
      ticket.release();
    }
  };
