import type { SettledResult } from '@/types/api';
import { isCanceled } from './failure';

export async function safePromise<Response>(operation: Promise<Response>): Promise<SettledResult<Response>> {
  try {
    return { status: 'fulfilled', response: await operation };
  } catch (reason) {
    return { status: isCanceled(reason) ? 'ignored' : 'rejected', reason };
  }
}
