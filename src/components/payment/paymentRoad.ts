import { CommonActions } from '@react-navigation/native';
import type { Navigation, RouteName } from '@/types/navigation';
import type { Order } from '@/types/order';

interface Page {
  name: RouteName;
  params?: object;
}

const SHOP_HOME = { name: 'ShopScreen' };

/** Starts every tab over and shows `page` above the shop home, so that no way leads back to the checkout. */
export const restartTabs = (navigation: Navigation, ...page: [Page] | []) =>
  navigation.dispatch(
    CommonActions.reset({ routes: [{ name: 'Shop', state: { routes: [SHOP_HOME, ...page] } }] }),
  );

/** Leaves only the shop home under `page`. */
export const resetTo = (navigation: Navigation, page: Page) =>
  navigation.dispatch(CommonActions.reset({ index: 1, routes: [SHOP_HOME, page] }));

export const detailScreenOf = ({ order_type }: Order) =>
  order_type === 'In Store Pickup' ? 'StorePickupOrderDetails' : 'OrderDetailScreen';
