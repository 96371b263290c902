import type { Cart } from '@/types/cart';

/** What one point is worth in the local currency. */
export const POINT_VALUE = 100;

export const hasEGift = (cart?: Cart | null) =>
  cart?.products?.some((line) => line.classification === 'egift') ?? false;
