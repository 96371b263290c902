import { cartService } from '@/services/cart';
import { publicApiService } from '@/services/publicApi';
import { type Outcome, request } from '@/stores/core/request';
import { revokeTickets } from '@/stores/core/tickets';
import { makeTopic } from '@/stores/core/topic';
import type { RootStore } from '@/stores/RootStore';
import type { NotificationCounts } from '@/types/notification';
import { isGuestMode } from '@/utils/session';

/** The badges of the header's bag and bell. A failed count keeps the last one. */
export class Counters {
  /** The cart service's count. */
  cartCount = 0;
  getCounterNotificationResponse: NotificationCounts | null = null;

  constructor(private readonly root: RootStore) {
    makeTopic(this);
  }

  get getCounterCartResponse() {
    return isGuestMode() ? this.root.shopStore.guestBag.quantity : this.cartCount;
  }

  async getCounterCartData(): Promise<Outcome<number>> {
    if (isGuestMode()) return { status: 'ignored' };
    return request(this, { response: 'cartCount' }, cartService.getCounterCart, {
      select: (count) => Number(count) || 0,
    });
  }

  getCounterNotificationData() {
    return request(
      this,
      { response: 'getCounterNotificationResponse' },
      publicApiService.getCounterNotification,
    );
  }

  clearCounterCart() {
    revokeTickets(this, 'cartCount');
    this.cartCount = 0;
  }
}
