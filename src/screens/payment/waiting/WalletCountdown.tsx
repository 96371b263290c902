import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components';
import { envConfig } from '@/config/envConfig';
import { useCountdown, useHasPassed } from '@/hooks/useCountdown';
import { t } from '@/i18n';
import { Colors, FONT_SIZE } from '@/theme';
import type { Order } from '@/types/order';
import { serverNow } from '@/utils/serverTime';

// Testers of that environment see a time-out without waiting for the real one.
const UAT_TIME_TO_PAY = 60_000;
// The time is up as soon as the countdown reads zero.
const UNDER_A_SECOND = 999;

/** Until when the order can be paid: without an expiry, until it is found unpaid. It expires once it is unpaid after that. */
export function useWalletExpiry({ kivo_state, payment_response_details }: Order, unpaidAt: number) {
  const [shownAt] = useState(serverNow);
  const isWaiting = kivo_state === 'Waiting payment';
  const due =
    envConfig.ENVIRONMENT === 'uat' ? shownAt + UAT_TIME_TO_PAY : payment_response_details?.expiry_date;
  const expiry = isWaiting && due ? new Date(due).getTime() : 0;
  const end = expiry ? expiry - UNDER_A_SECOND : unpaidAt || Infinity;
  const isOver = useHasPassed(end) && isWaiting;
  return { expiry, isWaiting, isOver, isExpired: isOver && unpaidAt >= end };
}

/** The time left to pay, in total minutes. */
export function WalletCountdown({ expiry }: { expiry: number }) {
  const [days, hours, minutesOfHour, seconds] = useCountdown(expiry);
  const minutes = (Number(days) * 24 + Number(hours)) * 60 + Number(minutesOfHour);

  return (
    <Text role="timer" type="textBaseBold" style={styles.countdown}>
      {`${minutes} ${t('MENIT')} : ${Number(seconds)} ${t('DETIK')}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  countdown: {
    textAlign: 'center',
    fontSize: FONT_SIZE.large,
    fontVariant: ['tabular-nums'],
    color: Colors.BUTTON_RED,
  },
});
