import { PRICE_KEY } from '@/components/productFilters/filterState';
import type { Filter } from '@/types/api';

/** Keeps products without a price out of a price sort. A chosen price range stays in force. */
export function withPriceGuard(filter: Filter, sort: string): Filter {
  if (!sort.includes(PRICE_KEY)) return filter;
  const range = filter[PRICE_KEY];
  return { ...filter, [PRICE_KEY]: { ...(typeof range === 'object' && range), $gt: 0 } };
}
