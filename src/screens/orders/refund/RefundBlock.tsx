import { useNavigation } from '@react-navigation/native';
import { GlobalButton, useSheet } from '@/components';
import type { Order } from '@/types/order';
import { awaitsRefundDetails } from '@/utils/orderLookups';
import { isRefundSubmitted } from '../orderRules';
import { RefundDetailsModal } from './RefundDetailsModal';
import { RefundStatusComponent } from './RefundStatusComponent';

interface RefundBlockProps {
  order: Order;
  refundState?: string;
  isDone?: boolean;
  withBanner?: boolean;
  isStoreRefund?: boolean;
}

/** The refund banner of a detail page, with the button that goes with it. */
export function RefundBlock({
  order,
  refundState,
  isDone,
  withBanner = true,
  isStoreRefund,
}: RefundBlockProps) {
  const navigation = useNavigation();
  const detailSheet = useSheet();
  const hasDetails = isRefundSubmitted(refundState) || (isDone && withBanner);

  return (
    <>
      {withBanner && (
        <RefundStatusComponent
          refund_state={refundState}
          is_partial_refund={order.is_partial_refund}
          is_refund_done={isDone}
        />
      )}
      {hasDetails && (
        <GlobalButton type="outline" size="xlarge" label="Lihat detail" onPress={detailSheet.present} />
      )}
      {awaitsRefundDetails(refundState) && !isDone && (
        <GlobalButton
          size="xlarge"
          label="Refund"
          onPress={() => navigation.navigate('RefundScreen', { _id: order._id, isStoreRefund })}
        />
      )}
      <RefundDetailsModal sheet={detailSheet} data={order} refundState={refundState} />
    </>
  );
}
