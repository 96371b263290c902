import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, Icon, Text } from '@/components';
import { paymentStyles } from '@/components/payment/parts/paymentStyles';
import { detailScreenOf, resetTo } from '@/components/payment/paymentRoad';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import type { ScreenProps } from '@/types/navigation';
import { orderIdOf } from '@/utils/orderLookups';
import { PageTitle } from '../PageTitle';
import { PaymentPage } from '../PaymentPage';
import { Receipt } from './Receipt';

export const PaymentSuccessScreen = observer(({ navigation }: ScreenProps<'PaymentSuccessScreen'>) => {
  const { order } = useStores().checkoutStore;
  const paid = order.lastOrderDetail ?? order.placeOrdersResponse;

  useEffect(() => {
    if (order.placedOrderId) void order.getOrderDetailData({ idOrder: order.placedOrderId });
  }, [order]);

  return (
    <PaymentPage>
      <PageTitle>{t('THANK_YOU_FOR_YOUR_PURCHASE_TITLE')}</PageTitle>
      <View style={paymentStyles.centredLines}>
        <Icon xml={svgIcons.SHOPPING_COMPLETE_IOCN} width={245} height={131} />
        <Text type="baseBold16Label">Get ready!</Text>
        <Text style={paymentStyles.centred}>{t('THANK_YOU_FOR_YOUR_PURCHASE_DESC')}</Text>
      </View>
      <Receipt order={paid} translated />
      <View style={paymentStyles.lines}>
        <GlobalButton
          size="xlarge"
          label={t('CHECK ORDER STATUS')}
          disabled={!paid}
          onPress={() =>
            paid && resetTo(navigation, { name: detailScreenOf(paid), params: { id: orderIdOf(paid) } })
          }
        />
        <GlobalButton
          type="outline"
          size="xlarge"
          label={t('CONTINUE SHOPPING')}
          onPress={() => navigation.navigate('ShopScreen')}
        />
      </View>
    </PaymentPage>
  );
});
