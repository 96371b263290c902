import { t } from '@/i18n';
import { ShippingAddressScreen } from '@/screens/address/book/ShippingAddressScreen';
import { AddNewAddressScreen } from '@/screens/address/form/AddNewAddressScreen';
import { PinPointScreen } from '@/screens/address/pinPoint/PinPointScreen';
import { SearchAddressScreen } from '@/screens/address/placeSearch/SearchAddressScreen';
import { CheckoutStepOneScreen } from '@/screens/checkout/CheckoutStepOneScreen';
import type { CheckoutRoutes } from '@/types/routes/checkout';
import { leftTitle, stackTitle } from '../header/headerSpec';
import { PURCHASE_STACKS, type RouteTable } from '../routeEntry';

export const checkoutRoutes: RouteTable<CheckoutRoutes> = {
  CheckoutStepOneScreen: {
    screen: () => CheckoutStepOneScreen,
    stacks: PURCHASE_STACKS,
    header: () => leftTitle(t('Checkout')),
    in: { review: { header: () => stackTitle(t('Checkout')) } },
  },
  ShippingAddressScreen: {
    screen: () => ShippingAddressScreen,
    stacks: PURCHASE_STACKS,
    header: () => leftTitle(t('Shipping Address')),
  },
  AddNewAddressScreen: {
    screen: () => AddNewAddressScreen,
    stacks: PURCHASE_STACKS,
    header: ({ title }) => leftTitle(title || t('Add New Address')),
  },
  PinPointScreen: {
    screen: () => PinPointScreen,
    stacks: PURCHASE_STACKS,
    header: () => stackTitle(t('PIN_POINT_LOCATION')),
  },
  SearchAddressScreen: {
    screen: () => SearchAddressScreen,
    stacks: PURCHASE_STACKS,
    header: () => stackTitle(t('FIND_LOCATION')),
  },
};
