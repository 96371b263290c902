import type { ApiResponse } from '@/types/api';

/** A `select` for changes that move money: only an answer that says it succeeded counts as a success. */
export function confirmed<Payload>(payload: Payload, body: ApiResponse<Payload>) {
  if (body?.success !== true) throw new Error('The back end did not confirm');
  return payload;
}
