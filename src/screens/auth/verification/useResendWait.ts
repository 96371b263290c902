import { useEffect, useState } from 'react';
import { isVietnam } from '@/utils/session';

const secondsUntil = (deadline: number) => Math.max(0, Math.ceil((deadline - Date.now()) / 1000));

/** Counts to a moment on the clock, so that time spent in the background counts too. */
export function useResendWait() {
  const wait = isVietnam() ? 60 : 30;
  const [deadline, setDeadline] = useState(() => Date.now() + wait * 1000);
  const [secondsLeft, setSecondsLeft] = useState(wait);

  useEffect(() => {
    const timer = setInterval(() => setSecondsLeft(secondsUntil(deadline)), 1000);
    return () => clearInterval(timer);
  }, [deadline]);

  function restart() {
    setDeadline(Date.now() + wait * 1000);
    setSecondsLeft(wait);
  }

  return { secondsLeft, restart };
}
