import { t } from '@/i18n';
import { ShippingAddressScreen } from '@/screens/address/book/ShippingAddressScreen';
import { AddNewAddressScreen } from '@/screens/address/form/AddNewAddressScreen';
import { PinPointScreen } from '@/screens/address/pinPoint/PinPointScreen';
import { SearchAddressScreen } from '@/screens/address/placeSearch/SearchAddressScreen';
import { CheckoutStepOneScreen } from '@/screens/checkout/CheckoutStepOneScreen';
import type { CheckoutRoutes } from '@/types/routes/checkout';
import { leftTitle, stackTitle } from '../header/headerSpec';
import type { RouteTable } from '../routeEntry';

export const checkoutRoutes: RouteTable<CheckoutRoutes> = {
  CheckoutStepOneScreen: {
    screen: () => CheckoutStepOneScreen,
    once: true,
    header: () => leftTitle(t('Checkout')),
    in: { review: { header: () => stackTitle(t('Checkout')) } },
  },
  ShippingAddressScreen: {
    screen: () => ShippingAddressScreen,
    once: true,
    header: () => leftTitle(t('Shipping Address')),
  },
  AddNewAddressScreen: {
    screen: () => AddNewAddressScreen,
    header: ({ title }) => leftTitle(title || t('Add New Address')),
  },
  PinPointScreen: {
    screen: () => PinPointScreen,
    header: () => stackTitle(t('PIN_POINT_LOCATION')),
  },
  SearchAddressScreen: {
    screen: () => SearchAddressScreen,
    header: () => stackTitle(t('FIND_LOCATION')),
  },
};
