import type { ApiResponse } from '@/types/api';

/** Takes an answer for a success only if it says so: nobody is to wait for a code or an e-mail that was never sent. */
export function confirmed<Payload>(payload: Payload, body: ApiResponse<Payload>) {
  if (body?.success !== true) throw new Error('The back end has not confirmed the request');
  return payload;
}
