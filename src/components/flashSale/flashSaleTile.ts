import type { FlashSaleStatus } from '@/utils/flashSaleStatus';

/** The `tile` of a `ProductGrid` that shows a flash-sale slot. */
export const flashSaleTile = (flashSaleStatus: FlashSaleStatus) => ({
  isFlashSale: true,
  withRating: false,
  flashSaleStatus,
});
