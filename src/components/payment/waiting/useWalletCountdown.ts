import { useState } from 'react';
import { envConfig } from '@/config/envConfig';
import { useCountdown } from '@/hooks/useCountdown';
import type { Order } from '@/types/order';

// Testers of that environment see a time-out without waiting for the real one.
const UAT_TIME_TO_PAY = 60_000;

/** The time left to pay, in total minutes. An order without an expiry has none left. */
export function useWalletCountdown({ kivo_state, payment_response_details }: Order) {
  const [shownAt] = useState(Date.now);
  const isWaiting = kivo_state === 'Waiting payment';
  const expiry =
    envConfig.ENVIRONMENT === 'uat' ? shownAt + UAT_TIME_TO_PAY : payment_response_details?.expiry_date;
  const [days, hours, minutesOfHour, secondsOfMinute] = useCountdown(isWaiting ? expiry : null);

  const minutes = (Number(days) * 24 + Number(hours)) * 60 + Number(minutesOfHour);
  const seconds = Number(secondsOfMinute);
  return { minutes, seconds, isWaiting, isExpired: isWaiting && minutes === 0 && seconds === 0 };
}
