import { useStores } from '@/stores/useStores';

/** A changed address can change where the cart goes, and so what delivering it costs. */
export function useCartRefresh() {
  const { bag, delivery } = useStores().shopStore;
  return async () => {
    await bag.getCartData();
    await delivery.getCartShippingData();
  };
}
