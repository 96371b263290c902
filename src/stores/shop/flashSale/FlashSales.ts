import { catalogService } from '@/services/catalog';
import { Pager } from '@/stores/core/Pager';
import { request } from '@/stores/core/request';
import { makeTopic, resetTopic } from '@/stores/core/topic';
import type { RootStore } from '@/stores/RootStore';
import type { ApiFailure } from '@/types/api';
import type { FlashSale } from '@/types/flashSale';
import type { Product } from '@/types/product';
import { getCurrentDate } from '@/utils/dateUtils';
import { homeSlot } from '@/utils/flashSaleStatus';
import { productsOfSession, SESSION_FILTER } from './sessions';

/** The featured sessions, and the products of the one that the home shows. */
export class FlashSales {
  getFlashSaleResponse: FlashSale[] | null = null;
  /** The session tab chosen last, on the home or on the flash-sale page, as the session was then. */
  selectedFSTime: FlashSale | null = null;

  getFlashSaleCountResponse: number | null = null;
  getFlashSaleCountError: ApiFailure | null = null;
  isCounting = false;

  /** The session whose products the pager holds; none until the featured sessions have named it. */
  shownId: string | undefined = undefined;
  /** The one session that is asked for; none while all are. */
  private askedId: string | undefined = undefined;

  /** Its query is the session that was chosen on the home, as it was then; without one it is the running session. */
  readonly pager: Pager<Product, FlashSale | undefined, FlashSale[]> = new Pager({
    limit: 5,
    keepWhileLoading: true,
    fetchPage: (_, page) =>
      catalogService.getFlashSale({
        ...page,
        filter: {
          ...SESSION_FILTER,
          is_featured: true,
          product_price_rule: page.skip > 0 ? this.shownId : this.askedId,
        },
        timeStamp: getCurrentDate().toISOString(),
      }),
    select: (sessions, _, { skip }) => ({
      items:
        skip > 0 ? productsOfSession(sessions, this.shownId) : (this.wantedAmong(sessions)?.products ?? []),
    }),
    onPage: (sessions, { skip }) => {
      if (skip > 0) return;
      if (!this.askedId) this.getFlashSaleResponse = sessions ?? [];
      this.shownId = this.askedId ?? this.wantedAmong(sessions)?._id;
    },
  });

  constructor(private readonly root: RootStore) {
    makeTopic(this);
  }

  get getFlashSaleProductList() {
    return this.pager.items;
  }

  // The next three are for a block that shows a spinner over what it holds. No screen does so today.
  get getFlashSaleLoading() {
    return this.showsSpinner && this.pager.loading && !this.askedId;
  }

  get getFlashSaleDetailLoading() {
    return this.showsSpinner && this.pager.loading && Boolean(this.askedId);
  }

  get getFlashSaleCountLoading() {
    return this.showsSpinner && this.isCounting;
  }

  /** A block that already shows its data reloads without one. */
  private get showsSpinner() {
    return !this.root.shopStore.checkFocused('flash-sale');
  }

  /** The sessions anew, and as many products as are held of the one that the home shows. */
  getFlashSaleData() {
    this.askedId = undefined;
    return this.pager.revisit(this.pager.query);
  }

  getFlashSaleDetailData({ priceRuleId }: { priceRuleId: string }) {
    this.askedId = priceRuleId;
    return this.pager.load(this.getFlashSaleResponse?.find(({ _id }) => _id === priceRuleId));
  }

  getFlashSaleCountData(session: { id: string }) {
    return request(
      this,
      { loading: 'isCounting', response: 'getFlashSaleCountResponse', error: 'getFlashSaleCountError' },
      () => catalogService.getFlashSaleCount(session),
      { about: session },
    );
  }

  /** Nothing of one market's sale may show in the other. */
  resetFlashSaleData() {
    resetTopic(this);
  }

  updateSelectedFSTime(session: FlashSale) {
    this.selectedFSTime = session;
  }

  private wantedAmong(sessions: FlashSale[] | null) {
    if (this.askedId) return sessions?.find(({ _id }) => _id === this.askedId);
    return homeSlot(sessions ?? [], this.pager.query);
  }
}
