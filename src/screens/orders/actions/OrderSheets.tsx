import { useNavigation } from '@react-navigation/native';
import { memo, useState } from 'react';
import {
  ChangePaymentSheet,
  ConfirmPackageReceivedModal,
  PackageReceivedPopup,
  TrackOrderSheet,
} from '@/components';
import { useStores } from '@/stores/useStores';
import type { Order } from '@/types/order';
import { ConfirmCancelOrderModal } from './ConfirmCancelOrderModal';
import type { OrderActions } from './useOrderActions';

interface OrderSheetsProps {
  order: Order | null;
  sheets: OrderActions['sheets'];
  fromList?: boolean;
  /** The cancellation's sheet was closed without one, or its request has ended. */
  onCancelClose?: () => void;
  /** A cancellation has ended, in success or failure. */
  onCancelEnd?: () => void;
}

export const OrderSheets = memo(function OrderSheets({
  order,
  sheets: { trackSheet, receiptSheet, cancelSheet, methodSheet },
  fromList,
  onCancelClose,
  onCancelEnd,
}: OrderSheetsProps) {
  const navigation = useNavigation();
  const { orderActions } = useStores().profileStore;
  const [isReceived, setReceived] = useState(false);
  const isFreeBox = order?.order_source === 'freebies';

  async function confirmReceipt() {
    if (!order || orderActions.confirmPackageReceivedLoading) return;
    const { status } = await orderActions.confirmPackageReceived(order._id);
    setReceived(status === 'fulfilled' && navigation.isFocused());
  }

  return (
    <>
      <TrackOrderSheet
        innerRef={trackSheet.ref}
        close={trackSheet.close}
        trackId={order?._id}
        canTrackOrder={order?.shipping?.can_track_order}
        shippingType={order?.shipping?.delivery_type}
        statusHistories={order?.state_histories}
        isHideTopSeparator={fromList}
      />
      <ConfirmPackageReceivedModal
        innerRef={receiptSheet.ref}
        close={receiptSheet.close}
        type={isFreeBox ? 'rezezov' : 'confirm'}
        onConfirm={confirmReceipt}
      />
      <PackageReceivedPopup
        visible={isReceived}
        close={() => setReceived(false)}
        type={isFreeBox ? 'rezeZov' : 'earnedPoint'}
        receivedCoin={order?.earned_point}
      />
      <ConfirmCancelOrderModal
        sheet={cancelSheet}
        order={order}
        onClose={onCancelClose}
        onConfirm={onCancelEnd}
      />
      {order && (
        <ChangePaymentSheet
          sheet={methodSheet}
          order={order}
          cartId={order.cart_id}
          source="OrderDetailScreen"
          showToast={false}
        />
      )}
    </>
  );
});
