import { useOwnTopic } from '@/hooks/useOwnTopic';
import { OrderDetail } from '@/stores/profile/orders/OrderDetail';
import { OrderSearch } from '@/stores/profile/orders/OrderSearch';
import { PickupOrders } from '@/stores/profile/orders/PickupOrders';
import { useStores } from '@/stores/useStores';
import type { Order } from '@/types/order';

/** What an order page or list loads into. No other page's order, keyword or tab takes its place. */
export function useOrderTopics() {
  const { profileStore } = useStores();
  const updateOrders = (change: (order: Order) => Order) => profileStore.updateOrders(change);
  const orderSearch = useOwnTopic(profileStore, 'orderSearch', () => new OrderSearch());

  return {
    orderSearch,
    pickupOrders: useOwnTopic(
      profileStore,
      'pickupOrders',
      () => new PickupOrders(orderSearch, updateOrders),
    ),
    orderDetail: useOwnTopic(profileStore, 'orderDetail', () => new OrderDetail(updateOrders)),
  };
}
