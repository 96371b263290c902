import { t } from '@/i18n';
import type { CheckoutRoutes } from '@/types/routes/checkout';
import { leftTitle, stackTitle } from '../header/headerSpec';
import type { RouteTable } from '../routeEntry';

export const checkoutRoutes: RouteTable<CheckoutRoutes> = {
  CheckoutStepOneScreen: {
    stacks: ['shop', 'review', 'profile', 'store'],
    header: () => leftTitle(t('Checkout')),
    in: { review: { header: () => stackTitle(t('Checkout')) } },
  },
  ShippingAddressScreen: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle(t('Shipping Address')),
  },
  AddNewAddressScreen: {
    stacks: ['shop', 'profile'],
    header: ({ title }) => leftTitle(title || t('Add New Address')),
  },
  PinPointScreen: {
    stacks: ['shop', 'profile'],
    header: () => stackTitle(t('PIN_POINT_LOCATION')),
  },
  SearchAddressScreen: {
    stacks: ['shop', 'profile'],
    header: () => stackTitle(t('FIND_LOCATION')),
  },
};
