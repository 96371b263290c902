/*
 * Makes service answers without sending a request: answerOf wraps a payload in a successful axios
 * response, and pendingCall gives a promise that the test settles from outside, so it can look at
 * the loading state in between.
 */
import { AxiosHeaders } from 'axios';
import type { ApiResponse, ApiResult } from '@/types/api';

export const answerOf = <Payload>(data: ApiResponse<Payload>): ApiResult<Payload> => ({
  data,
  status: 200,
  statusText: 'OK',
  headers: {},
  config: { headers: new AxiosHeaders() },
});

/** A service call that ends when and how the test says. */
export function pendingCall<Payload>() {
  // The promise runs its executor at once, so both placeholders are replaced before the function
  // returns.
  let answer: (data: Payload) => void = () => undefined;
  let fail: (error: unknown) => void = () => undefined;
  const result = new Promise<ApiResult<Payload>>((resolve, reject) => {
    answer = (data) => resolve(answerOf({ success: true, data }));
    fail = reject;
  });
  // Repeated calls share one promise, and whichever of answer or fail comes first decides it.
  return { call: () => result, answer, fail };
}
