import type { Product } from './product';

/** One session of the flash sale. The quotas are on its products. */
export interface FlashSale {
  _id: string;
  start_date: string;
  end_date: string;
  is_live?: boolean;
  is_coming_soon?: boolean;
  is_ended?: boolean;
  /** Those of the page that was asked for. */
  products?: Product[];
}
