import { cartService } from '@/services/cart';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { Voucher } from '@/types/offers';

/** The voucher that the home offers a member who has not ordered yet. */
export class FirstPurchase {
  firstPurchaseVoucherLoading = false;
  firstPurchaseVoucherData: Voucher | null = null;
  /** It was fetched, so null means that there is none. */
  firstPurchaseVoucherDone = false;

  constructor() {
    makeTopic(this);
  }

  getFirstPurchaseVoucher() {
    return request(
      this,
      { loading: 'firstPurchaseVoucherLoading', response: 'firstPurchaseVoucherData' },
      cartService.getFirstPurchaseVoucher,
      {
        onSuccess: () => {
          this.firstPurchaseVoucherDone = true;
        },
      },
    );
  }
}
