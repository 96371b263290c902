import type { Product } from '@/types/product';
import type { Maker } from './brands';
import type { ProductLine } from './categories';
import type { CatalogTag } from './tags';
import type { VariantSeed } from './variants';

/** What a product is, before a market gives it prices, stock and texts. */
export interface ProductSeed {
  id: number;
  name: string;
  maker: Maker;
  line: ProductLine;
  /** In rupiah. */
  price: number;
  variants: VariantSeed[];
  /** An amount is in rupiah. */
  discount?: { percentage: number } | { amount: number };
  /** The ids of a pack's members, which come before it in the catalog. */
  packOf?: number[];
  /** Both shops unless given. A product sold nowhere can still be reviewed. */
  soldIn?: 'id' | 'vn' | 'nowhere';
  hasFrame?: boolean;
  tags: CatalogTag[];
  ageInDays: number;
  orders: number;
  reviews: number;
  rating: number;
  traits?: Pick<
    Product,
    | 'classification'
    | 'is_pre_order'
    | 'is_exclusive'
    | 'is_buy_one_get_one_free'
    | 'is_online'
    | 'is_limited'
    | 'is_dangerous'
    | 'is_trending'
    | 'max_limit_per_order'
  >;
}
