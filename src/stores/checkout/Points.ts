import { cartService } from '@/services/cart';
import { request, submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { RootStore } from '@/stores/RootStore';
import type { ApiFailure } from '@/types/api';
import type { Cart } from '@/types/cart';
import type { PointOption, PointsUsage } from '@/types/offers';
import { showFailure } from '@/utils/toast';
import { changeCart } from './changeCart';

/** Points redeemed against the cart. */
export class Points {
  /** Covers the options and the limit, like the error. */
  getEligiblePointsLoading = false;
  getEligiblePointsResponse: PointOption[] | null = null;
  getEligiblePointsError: ApiFailure | null = null;
  /** Today's limit is used up. */
  isPointExceedLimit = false;

  editPointsUsageLoading = false;
  editPointsUsageResponse: Cart | null = null;
  editPointsUsageError: ApiFailure | null = null;

  constructor(private readonly root: RootStore) {
    makeTopic(this);
  }

  /** Assumed until the options are known. */
  get isEligibleToClaimPoint() {
    return this.getEligiblePointsResponse?.some((option) => option.is_active === true) ?? true;
  }

  getEligiblePointsData(query: { totalAmount?: number }) {
    return request(this, 'getEligiblePoints', () => cartService.getEligiblePoints(query), {
      about: query,
      select: (options) => {
        if (!Array.isArray(options)) throw new Error('The points options are not a list');
        return [...options].sort((a, b) => a.points - b.points);
      },
    });
  }

  getPointsLimit() {
    const fields = {
      key: 'limit',
      loading: 'getEligiblePointsLoading',
      error: 'getEligiblePointsError',
    } as const;
    return request(this, fields, cartService.getLimitPoints, {
      onSuccess: (pointsLeft) => {
        this.isPointExceedLimit = pointsLeft === 0;
      },
    });
  }

  async editPointsUsageData(usage: PointsUsage) {
    this.editPointsUsageResponse = null;
    const outcome = await changeCart(
      this.root,
      this,
      'editPointsUsageLoading',
      () => submit(this, 'editPointsUsage', () => cartService.editPointsUsage(usage)),
      ({ point_applied = 0 }) => point_applied === (usage.type === 'DELETE' ? 0 : usage.points),
    );
    if (outcome.status === 'rejected') showFailure(outcome.failure);
    return outcome;
  }

  /** Takes the redeemed points off the cart. Without points it sends nothing. */
  async cancelRedemption() {
    const { _id: cartId, point_applied: points } = this.root.shopStore.bag.getCartResponse ?? {};
    if (points) await this.editPointsUsageData({ points, type: 'DELETE', cartId });
  }
}
