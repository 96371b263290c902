import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import {
  ChangePaymentSheet,
  HowToMakePaymentInstruction,
  Icon,
  LoadingOverlay,
  MethodLogo,
  PaymentFailedBox,
  StaleOrders,
  useSheet,
} from '@/components';
import { isCancelled, methodCodeOf } from '@/components/payment/orderState';
import { detailScreenOf, resetTo, restartTabs } from '@/components/payment/paymentRoad';
import { providerLink } from '@/components/payment/providerLink';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing, Layout } from '@/theme';
import type { StackNavigation } from '@/types/navigation';
import type { Order } from '@/types/order';
import { isVietnam } from '@/utils/session';
import { PageTitle } from '../PageTitle';
import { PaymentPage } from '../PaymentPage';
import { Deadline } from './Deadline';
import { ChangeMethodOffer } from './panelParts';
import { TransferActions } from './TransferActions';
import type { PanelProps } from './types';
import type { useWaitingOrder } from './useWaitingOrder';
import { WaitingPaymentSection } from './WaitingPaymentSection';
import { guideTitleOf, layoutOf } from './waitingRules';

type WaitingOrderProps = { data: Order } & ReturnType<typeof useWaitingOrder>;

export const WaitingOrder = observer(({ data, ...watch }: WaitingOrderProps) => {
  const navigation = useNavigation<StackNavigation>();
  const { order } = useStores().checkoutStore;
  const sheet = useSheet();
  const [paymentCountdownElapsed, setPaymentCountdownElapsed] = useState(false);
  if (order.retryOrderLoading) return <LoadingOverlay show />;

  const code = methodCodeOf(data);
  const layout = layoutOf(code);
  const placed = order.placeOrdersResponse ?? data;
  const panel: PanelProps = {
    ...watch,
    data,
    link: providerLink(data, order.providerAnswer),
    paymentCode: placed.payment_response?.payment_code,
    isVietnam: isVietnam(),
    isEligibleChangePayment: !placed.is_payment_method_change && !watch.isElapsed && !isVietnam(),
    claimOpening: order.claimProviderOpening,
    changePaymentMethodPress: sheet.present,
    checkOrderStatus: () =>
      resetTo(navigation, {
        name: detailScreenOf(data),
        params: { id: data._id, kivoState: data.kivo_state },
      }),
    gotoMyOrder: () => resetTo(navigation, { name: 'MyOrderScreen', params: { orderTab: 'ALL' } }),
    goHome: () => restartTabs(navigation),
    retryPayment: () => void order.retryOrderData({ idOrder: data._id }),
    onTimeout: () => setPaymentCountdownElapsed(true),
  };

  return (
    <PaymentPage
      notice={watch.isUnanswered && <StaleOrders onRetry={watch.refetch} />}
      footer={
        layout.changesAtBottom &&
        panel.isEligibleChangePayment && <ChangeMethodOffer onPress={sheet.present} />
      }
    >
      <PageTitle capitalize>{t('Waiting payment')}</PageTitle>
      {layout.hasTopDeadline && !isCancelled(data) && !paymentCountdownElapsed && <Deadline {...panel} />}
      <View style={[Layout.flexCenter, !layout.isTransfer && styles.logo]}>
        {layout.isTransfer ? (
          <Icon xml={svgIcons.WAITING_PAYMENT} width={100} height={100} />
        ) : (
          <MethodLogo code={code} />
        )}
      </View>
      {isCancelled(data) ? (
        <PaymentFailedBox
          reason={data.kivo_state === 'Expired' ? undefined : order.providerMessage || 'Payment Error'}
        />
      ) : (
        layout.isTransfer && <Deadline {...panel} />
      )}
      <WaitingPaymentSection {...panel} />
      {layout.isTransfer && <TransferActions {...panel} />}
      {layout.hasGuide && (
        <HowToMakePaymentInstruction
          paymentMethod={code}
          title={guideTitleOf(data, isVietnam())}
          spacer={16}
        />
      )}
      <ChangePaymentSheet sheet={sheet} order={data} />
    </PaymentPage>
  );
});

const styles = StyleSheet.create({
  logo: { marginVertical: CustomSpacing(22) },
});
