import { useState } from 'react';
import { serverNow } from '@/utils/serverTime';
import { isVietnam } from '@/utils/session';

const endOfWait = () => serverNow() + (isVietnam() ? 60 : 30) * 1000;

/** A moment on the clock, so that time spent in the background counts too. */
export function useResendWait() {
  const [deadline, setDeadline] = useState(endOfWait);
  return { deadline, restart: () => setDeadline(endOfWait()) };
}
