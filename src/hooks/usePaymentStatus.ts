import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStores } from '@/stores/useStores';
import type { PaymentStatusUpdate } from '@/types/payment';
import { openPaymentStatusSocket } from '@/services/payment/paymentStatusSocket';
import { useStableCallback } from './useStableCallback';

type Status = PaymentStatusUpdate['status'];

/**
 * Listens to the account's payments while the screen of an observer is in front. An update names no order,
 * so it is only a reason to fetch the order again. `statuses` must be a constant.
 */
export function usePaymentStatus(statuses: Status[], onStatus: (status: Status) => void, { repeat = false } = {}) {
  const accountId = useStores().reviewStore.account.getUsersAccountResponse?._id;
  const report = useStableCallback(onStatus);

  useFocusEffect(
    useCallback(() => {
      if (accountId) return openPaymentStatusSocket(accountId, statuses, report, { repeat });
    }, [accountId, statuses, report, repeat]),
  );
}
