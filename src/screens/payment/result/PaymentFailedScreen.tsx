import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, Icon } from '@/components';
import { useStores } from '@/stores/useStores';
import { Layout } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { PageTitle } from '../PageTitle';
import { PaymentPage } from '../PaymentPage';
import { Receipt } from './Receipt';

export const PaymentFailedScreen = observer(({ navigation }: ScreenProps<'PaymentFailedScreen'>) => {
  const { order } = useStores().checkoutStore;

  useEffect(() => {
    const idOrder = order.placedOrderId;
    if (!idOrder) return;
    void order.paymentCallbackData({ idOrder });
    void order.getOrderDetailData({ idOrder });
  }, [order]);

  return (
    <PaymentPage>
      <PageTitle>payment failed</PageTitle>
      <View style={Layout.flexCenter}>
        <Icon xml={svgIcons.SHOPPING_FAILED_ICON} width={245} height={131} />
      </View>
      <Receipt order={order.lastOrderDetail} />
      <GlobalButton type="outline" size="xlarge" label="CONTINUE SHOPPING" onPress={navigation.goBack} />
    </PaymentPage>
  );
});
