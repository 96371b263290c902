import { publicApiService } from '@/services/publicApi';
import { Pager } from '@/stores/core/Pager';
import { byId } from '@/stores/core/pagers';
import { type Outcome, request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { Filter } from '@/types/api';
import type { Order } from '@/types/order';
import type { OrderSearch } from './OrderSearch';
import { keywordFilter, NEWEST_FIRST, withinDates } from './orderFilters';

const orderPager = (fetch: typeof publicApiService.getOrderDetails, limit: number) =>
  new Pager<Order, Filter>({
    fetchPage: (filter, page) => fetch({ filter, ...page, sort: NEWEST_FIRST }),
    limit,
    keyOf: byId,
  });

/** My Orders: the orders of one tab or those that match the keyword, within the chosen dates. */
export class OrderList {
  /** How many orders match the current tab or keyword. */
  getOrderCountResponse = 0;
  /** The list is a keyword's, not a tab's. */
  searching = false;
  private readonly tab = orderPager((query) => publicApiService.getOrderDetails(query), 20);
  private readonly found = orderPager((query) => publicApiService.getOrderByKeyword(query), 10);

  constructor(private readonly search: OrderSearch) {
    makeTopic(this);
  }

  get pager() {
    return this.searching ? this.found : this.tab;
  }

  /** Null until the current tab or keyword has been answered. */
  get getMyOrdersData() {
    return this.pager.loadedItems;
  }

  get getMyOrderDataError() {
    return this.pager.error;
  }

  get getMyOrderFilterLoading() {
    return this.tab.loading;
  }

  get getOrderSearchLoading() {
    return this.found.loading;
  }

  get getMyOrderDataLoading() {
    return this.tab.loading || this.pager.loadingMore;
  }

  getMyOrderData(tabFilter: Filter = {}) {
    return this.load(tabFilter, { searching: false });
  }

  /** In-store pickup orders are left to their own list. */
  getOrderByKeyword(keyword: string) {
    return this.load(
      { ...keywordFilter(keyword), order_type: { $nin: ['In Store Pickup'] } },
      { searching: true },
    );
  }

  async loadMore(): Promise<Outcome<Order[]>> {
    const allListed = this.pager.items.length === this.getOrderCountResponse;
    return allListed ? { status: 'ignored' } : this.pager.loadMore();
  }

  updateOrder(id: string, change: (order: Order) => Order) {
    this.pager.update((order) => (order._id === id ? change(order) : order));
  }

  private async load(condition: Filter, { searching }: { searching: boolean }) {
    const filter = withinDates(condition, this.search.selectedDateFilter);
    // The list being left must not answer into the one that replaces it.
    this.pager.reset();
    this.searching = searching;

    const [outcome] = await Promise.all([this.pager.load(filter), this.getOrderCount(filter)]);
    if (outcome.status !== 'ignored') this.search.orderClearSearchLoading = false;
    return outcome;
  }

  private getOrderCount(filter: Filter) {
    this.getOrderCountResponse = 0;
    return request(this, { response: 'getOrderCountResponse' }, () =>
      publicApiService.getOrderCount({ filter }),
    );
  }
}
