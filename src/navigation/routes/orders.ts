import { t } from '@/i18n';
import { OrderDetails } from '@/screens/orders/detail/OrderDetails';
import { MyOrders } from '@/screens/orders/list/MyOrders';
import { PickupByGosend } from '@/screens/orders/pickup/PickupByGosend';
import { SelfPickupScreen } from '@/screens/orders/pickup/SelfPickupScreen';
import { StorePickupOrderDetails } from '@/screens/orders/pickup/StorePickupOrderDetails';
import { RefundScreen } from '@/screens/orders/refund/RefundScreen';
import { ConfirmPaymentScreen } from '@/screens/orders/transfer/ConfirmPaymentScreen';
import type { OrderRoutes } from '@/types/routes/orders';
import { leftTitle, stackTitle } from '../header/headerSpec';
import type { RouteTable } from '../routeEntry';

export const orderRoutes: RouteTable<OrderRoutes> = {
  MyOrderScreen: {
    screen: () => MyOrders,
    once: true,
    isNearHome: true,
    header: () => leftTitle(t('My Orders'), { right: { type: 'myOrder' } }),
  },
  OrderDetailScreen: {
    screen: () => OrderDetails,
    once: true,
    header: () => leftTitle(t('Order Details')),
  },
  StorePickupOrderDetails: {
    screen: () => StorePickupOrderDetails,
    header: () => stackTitle(t('Order Details')),
    in: { profile: { header: () => leftTitle(t('Order Details')) } },
  },
  SelfPickupScreen: {
    screen: () => SelfPickupScreen,
    header: () => leftTitle(t('Self Pickup')),
  },
  PickupByGosend: {
    screen: () => PickupByGosend,
    header: () => leftTitle(t('Pickup by Gosend')),
  },
  RefundScreen: {
    screen: () => RefundScreen,
    header: () => leftTitle('Refund'),
  },
  ConfirmPaymentScreen: {
    screen: () => ConfirmPaymentScreen,
    header: () => stackTitle('Payment Confirmation'),
    in: { profile: { header: () => leftTitle(t('Payment Confirmation')) } },
  },
};
