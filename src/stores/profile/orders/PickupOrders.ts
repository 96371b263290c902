import { publicApiService } from '@/services/publicApi';
import { type Outcome, request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure, ApiResult, Filter, ListQuery } from '@/types/api';
import type { Order } from '@/types/order';
import { upToDate } from './changeOrder';
import { firstOrder, fresher, NO_ORDER, type UpdateOrders } from './heldOrder';
import type { OrderSearch } from './OrderSearch';
import { keywordFilter, NEWEST_FIRST, withinDates } from './orderFilters';

/** The orders to be collected at a store. */
export class PickupOrders {
  getSelfPickupfromStoreDataLoading = false;
  /** Those of the current tab or keyword; null until they have been answered. */
  getSelfPickupfromStoreData: Order[] | null = null;
  getSelfPickupfromStoreDataError: ApiFailure | null = null;
  getStoreOrderDetailsLoading = false;
  getStoreOrderDetailsResponse: Order | null = null;
  getStoreOrderDetailsError: ApiFailure | null = null;

  constructor(
    private readonly search: OrderSearch,
    private readonly updateHeld: UpdateOrders,
  ) {
    makeTopic(this);
  }

  fetchSelfPickupfromStoreDetails(tabFilter: Filter = {}) {
    const filter = JSON.stringify(withinDates(tabFilter, this.search.selectedDateFilter));
    return this.load(filter, () => publicApiService.getStoreOrderSelfPickup({ sort: NEWEST_FIRST, filter }));
  }

  getStoreOrderPickupByKeyword(keyword: string) {
    const filter = withinDates(keywordFilter(keyword), this.search.selectedDateFilter);
    return this.load(filter, () =>
      publicApiService.getStoreOrderPickupByKeyword({ filter, sort: NEWEST_FIRST, limit: 10 }),
    );
  }

  async getSingleStoreOrderDetails(query: ListQuery): Promise<Outcome<Order>> {
    const outcome = await request(
      this,
      'getStoreOrderDetails',
      upToDate(() => publicApiService.getSingleStoreOrderDetails(query)),
      {
        about: query,
        select: firstOrder,
        onSuccess: (order) => {
          if (order) this.updateHeld((held) => fresher(held, order));
          else this.getStoreOrderDetailsError = NO_ORDER;
        },
      },
    );
    if (outcome.status !== 'fulfilled') return outcome;
    return outcome.data
      ? { status: 'fulfilled', data: outcome.data }
      : { status: 'rejected', failure: NO_ORDER };
  }

  updateOrders(change: (order: Order) => Order) {
    const { getSelfPickupfromStoreData: listed, getStoreOrderDetailsResponse: open } = this;
    this.getSelfPickupfromStoreData = listed?.map(change) ?? null;
    this.getStoreOrderDetailsResponse = open && change(open);
  }

  private load(about: unknown, call: () => Promise<ApiResult<Order[] | null>>) {
    return request(
      this,
      {
        loading: 'getSelfPickupfromStoreDataLoading',
        response: 'getSelfPickupfromStoreData',
        error: 'getSelfPickupfromStoreDataError',
      },
      upToDate(call),
      { about, select: (orders) => orders ?? [] },
    );
  }
}
