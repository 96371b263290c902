import type { ProductCombination } from '@/types/product';
import { isVietnam } from '@/utils/session';

/** Vietnam's storefront keeps a stock flag of its own on each variant. */
export const isSoldOutHere = (combination?: ProductCombination) =>
  Boolean(isVietnam() ? combination?.is_out_of_stock_tavrine_vn : combination?.is_out_of_stock_tavrine);
