import type { ApiResponse } from '@/types/api';

/**
 * A `select` that takes an answer for a success only if it says so, for money and for what the user waits for: a code,
 * an e-mail.
 */
export function confirmed<Payload>(payload: Payload, body: ApiResponse<Payload>) {
  if (body?.success !== true) throw new Error('The back end has not confirmed the request');
  return payload;
}
