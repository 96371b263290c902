import { useNavigation } from '@react-navigation/native';
import { Bold, FooterBar, GlobalButton, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { CHANGE_WINDOW_MINUTES } from '@/components/payment/orderState';
import { t } from '@/i18n';
import type { Order } from '@/types/order';
import type { CourierTracking } from '@/types/orderRequests';
import { isVietnam } from '@/utils/session';
import type { OrderActions } from '../actions/useOrderActions';
import { detailActions } from './detailRules';

export function DetailActionBar({
  order,
  courier,
  actions,
}: {
  order: Order;
  courier?: CourierTracking;
  actions: OrderActions;
}) {
  const navigation = useNavigation();
  const offers = detailActions(order, { inVietnam: isVietnam(), courier });
  if (!offers) return null;

  return (
    <FooterBar>
      {offers.confirmReceipt && (
        <GlobalButton
          size="xlarge"
          label={t('CONFIRM PACKAGE RECEIVED')}
          onPress={actions.receiptSheet.present}
        />
      )}
      {offers.confirmPayment && (
        <GlobalButton
          size="xlarge"
          label="Confirm Payment"
          onPress={() => navigation.navigate('ConfirmPaymentScreen', { _id: order._id })}
        />
      )}
      {offers.changeMethod && (
        <>
          <GlobalButton
            type="outline"
            size="xlarge"
            label="Change payment methods"
            onPress={actions.methodSheet.present}
          />
          <Text style={[orderStyles.caption, orderStyles.centred, orderStyles.grey]}>
            Perubahan metode pembayaran dapat dilakukan sampai <Bold>{CHANGE_WINDOW_MINUTES} menit</Bold>{' '}
            setelah order
          </Text>
        </>
      )}
      {offers.reorder && (
        <GlobalButton
          type="outline"
          size="xlarge"
          label={t('REORDER')}
          onPress={() => actions.handleReOrder(order)}
        />
      )}
      {offers.cancel && (
        <GlobalButton
          type="outline"
          size="xlarge"
          label="Hủy đơn hàng"
          onPress={actions.cancelSheet.present}
        />
      )}
    </FooterBar>
  );
}
