import { t } from '@/i18n';
import type { OrderRoutes } from '@/types/routes/orders';
import { leftTitle, stackTitle } from '../header/headerSpec';
import type { RouteTable } from '../routeEntry';

export const orderRoutes: RouteTable<OrderRoutes> = {
  MyOrderScreen: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle(t('My Orders'), { right: { type: 'myOrder' } }),
  },
  OrderDetailScreen: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle(t('Order Details')),
  },
  StorePickupOrderDetails: {
    stacks: ['shop', 'profile'],
    header: () => stackTitle(t('Order Details')),
    in: { profile: { header: () => leftTitle(t('Order Details')) } },
  },
  SelfPickupScreen: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle(t('Self Pickup')),
  },
  PickupByGosend: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle(t('Pickup by Gosend')),
  },
  RefundScreen: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle('Refund'),
  },
  ConfirmPaymentScreen: {
    stacks: ['shop', 'profile'],
    header: () => stackTitle('Payment Confirmation'),
    in: { profile: { header: () => leftTitle(t('Payment Confirmation')) } },
  },
};
