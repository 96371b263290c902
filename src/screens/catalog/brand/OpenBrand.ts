import { createContext, use } from 'react';
import type { ShopBrandPage } from '@/stores/shop/brand/ShopBrandPage';

/** The page's own brand. The store's may be that of another page, which covers this one. */
export const OpenBrand = createContext<ShopBrandPage | null>(null);

export function useOpenBrand() {
  const brand = use(OpenBrand);
  if (!brand) throw new Error('This block stands only on a brand page');
  return brand;
}
