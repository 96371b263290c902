export type StockStatus = 'available' | 'low_in_stock' | 'out_of_stock';

interface StoreStock {
  is_low_stock?: boolean;
  out_of_stock?: boolean;
  in_store_pickup?: boolean;
}

export function getAvailableStoreStatus(store?: StoreStock | null): StockStatus | null {
  if (!store) return null;
  if (store.out_of_stock) return 'out_of_stock';
  return store.is_low_stock ? 'low_in_stock' : 'available';
}

export const getStorePickupStatus = (store?: StoreStock | null) => Boolean(store?.in_store_pickup);
