import { publicApiService } from '@/services/publicApi';
import type { ApiFailure } from '@/types/api';
import type { CourierTracking } from '@/types/orderRequests';
import { type Outcome, submit } from '../core/request';
import { makeTopic } from '../core/topic';

const MEMORY_MS = 60_000;

interface Asked {
  orderId: string;
  at: number;
  outcome: Promise<Outcome<CourierTracking[]>>;
}

/** The courier's timeline of the order that was tracked last. */
export class OrderTracking {
  getNotificationTrackModalLoading = false;
  trackOrderResponse: CourierTracking[] | null = null;
  trackOrderError: ApiFailure | null = null;
  private last: Asked | null = null;

  constructor() {
    makeTopic(this);
  }

  /** With `fromMemory`, a request for the same order within the last minute answers this one too. */
  trackOrderAPI(id: string | number, fromMemory = false) {
    const orderId = `${id}`;
    const earlier = this.last?.orderId === orderId ? this.last : null;
    if (fromMemory && earlier && Date.now() - earlier.at < MEMORY_MS) return earlier.outcome;

    if (!earlier) this.trackOrderResponse = null;
    this.last = { orderId, at: Date.now(), outcome: this.fetch(orderId) };
    return this.last.outcome;
  }

  // Order cards ask side by side and each wants its own answer, so none supersedes another.
  private fetch(orderId: string) {
    const isLast = () => this.last?.orderId === orderId;
    return submit(
      this,
      { loading: 'getNotificationTrackModalLoading', error: 'trackOrderError' },
      () => publicApiService.trackOrderAPICall(orderId),
      {
        onSuccess: (tracking) => {
          if (isLast()) this.trackOrderResponse = tracking;
        },
        onFailure: () => {
          if (isLast()) this.last = null;
        },
      },
    );
  }
}
