import { catalogService } from '@/services/catalog';
import { Pager } from '@/stores/core/Pager';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { RootStore } from '@/stores/RootStore';
import type { ApiFailure } from '@/types/api';
import type { FlashSale } from '@/types/flashSale';
import type { Product } from '@/types/product';
import { productsOfSession, SESSION_FILTER } from './sessions';

/** The featured sessions, and the products of the one that the home shows. */
export class FlashSales {
  getFlashSaleResponse: FlashSale[] | null = null;
  /** The session tab chosen last, on the home or on the flash-sale page. */
  selectedFSTime: string | null = null;

  getFlashSaleCountResponse: number | null = null;
  getFlashSaleCountError: ApiFailure | null = null;
  isCounting = false;

  /** The session whose products the pager holds; none until the featured sessions have named it. */
  shownId: string | undefined = undefined;

  readonly pager: Pager<Product, 'featured' | 'chosen', FlashSale[]> = new Pager({
    limit: 5,
    keepWhileLoading: true,
    fetchPage: (_, page) =>
      catalogService.getFlashSale({
        ...page,
        filter: { ...SESSION_FILTER, is_featured: true, product_price_rule: this.shownId },
        timeStamp: new Date().toISOString(),
      }),
    select: (sessions) => ({
      items: this.pager.loadingMore
        ? productsOfSession(sessions, this.shownId)
        : (this.shownAmong(sessions)?.products ?? []),
    }),
    onPage: (sessions) => {
      if (this.shownId) return;
      this.getFlashSaleResponse = sessions;
      this.shownId = this.shownAmong(sessions)?._id;
    },
  });

  constructor(private readonly root: RootStore) {
    makeTopic(this);
  }

  get getFlashSaleProductList() {
    return this.pager.items;
  }

  get getFlashSaleLoading() {
    return this.showsSpinner && this.pager.loading && this.pager.query === 'featured';
  }

  get getFlashSaleDetailLoading() {
    return this.showsSpinner && this.pager.loading && this.pager.query === 'chosen';
  }

  get getFlashSaleCountLoading() {
    return this.showsSpinner && this.isCounting;
  }

  /** A block that already shows its data reloads without one. */
  private get showsSpinner() {
    return !this.root.shopStore.checkFocused('flash-sale');
  }

  getFlashSaleData() {
    this.shownId = undefined;
    return this.pager.load('featured');
  }

  getFlashSaleDetailData({ priceRuleId }: { priceRuleId: string }) {
    this.shownId = priceRuleId;
    return this.pager.load('chosen');
  }

  getFlashSaleCountData(session: { id: string }) {
    return request(
      this,
      { loading: 'isCounting', response: 'getFlashSaleCountResponse', error: 'getFlashSaleCountError' },
      () => catalogService.getFlashSaleCount(session),
    );
  }

  /** Nothing of one market's sale may show in the other. */
  resetFlashSaleData() {
    this.getFlashSaleResponse = null;
    this.selectedFSTime = null;
    this.pager.reset();
  }

  updateSelectedFSTime(id: string | null) {
    this.selectedFSTime = id;
  }

  private shownAmong(sessions: FlashSale[] | null) {
    if (this.shownId) return sessions?.find(({ _id }) => _id === this.shownId);
    return sessions?.find(({ is_live }) => is_live) ?? sessions?.[0];
  }
}
