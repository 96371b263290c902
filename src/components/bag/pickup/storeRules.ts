import type { PickupStore } from '@/types/offlineStore';

/** The stores that match the keyword, no longer lacking the variants that were `removed` from the cart. */
export function shownStores(stores: PickupStore[], keyword: string, removed: (string | undefined)[]) {
  const wanted = keyword.toLowerCase();
  return stores
    .filter(({ name, address }) =>
      [name, address].some((text) => (text ?? '').toLowerCase().includes(wanted)),
    )
    .map((store) => ({
      ...store,
      products: store.products?.filter(({ combination_id }) => !removed.includes(combination_id)),
    }));
}

export const canServeCart = (store: PickupStore) => !store.products?.length && !store.is_no_products_exists;
