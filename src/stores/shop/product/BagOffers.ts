import { when } from 'mobx';
import { cartService } from '@/services/cart';
import type { ApiFailure } from '@/types/api';
import type { GiftPromotion, SpecialPriceProduct } from '@/types/offers';
import { atMost, LONGEST_WAIT_MS } from '@/utils/atMost';
import { request } from '../../core/request';
import { makeTopic } from '../../core/topic';

interface BagTotal {
  finalAmount?: number;
}

/** What a bag of some total earns: products at a special price, and gifts. */
export class BagOffers {
  getSpecialPriceProductLoading = false;
  getSpecialPriceProductResponse: SpecialPriceProduct[] | null = null;
  getSpecialPriceProductError: ApiFailure | null = null;

  getGiftWithPurchaseLoading = false;
  getGiftWithPurchaseResponse: GiftPromotion[] | null = null;
  getGiftWithPurchaseError: ApiFailure | null = null;
  private giftTotal: number | null = null;

  constructor() {
    makeTopic(this);
  }

  /**
   * The gifts that a bag of this total earns, once they have been read. If that takes too long, those read before for no
   * higher total, which it earns as well, or null.
   */
  async giftsFor({ finalAmount = 0 }: BagTotal) {
    const isKnown = this.getGiftWithPurchaseResponse !== null && this.giftTotal === finalAmount;
    if (!isKnown && !this.getGiftWithPurchaseLoading) void this.getGiftWithPurchaseData({ finalAmount });
    await atMost(
      LONGEST_WAIT_MS,
      when(() => !this.getGiftWithPurchaseLoading),
    );
    return (this.giftTotal ?? Infinity) <= finalAmount ? this.getGiftWithPurchaseResponse : null;
  }

  getSpecialPriceProductData({ finalAmount = 0 }: BagTotal) {
    return request(
      this,
      'getSpecialPriceProduct',
      () => cartService.getSpecialPriceProduct({ finalAmount }),
      { about: finalAmount, keepWhileLoading: true },
    );
  }

  getGiftWithPurchaseData({ finalAmount = 0 }: BagTotal) {
    return request(this, 'getGiftWithPurchase', () => cartService.getGiftWithPurchase({ finalAmount }), {
      about: finalAmount,
      keepWhileLoading: true,
      select: (gifts) => [gifts ?? []].flat(),
      onSuccess: () => {
        this.giftTotal = finalAmount;
      },
    });
  }
}
