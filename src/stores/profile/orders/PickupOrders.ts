import { publicApiService } from '@/services/publicApi';
import { type Outcome, request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure, ApiResult, Filter, ListQuery } from '@/types/api';
import type { Order } from '@/types/order';
import { firstOrder, fresher, NO_ORDER } from './heldOrder';
import type { OrderSearch } from './OrderSearch';
import { keywordFilter, NEWEST_FIRST, withinDates } from './orderFilters';

/** The orders to be collected at a store. */
export class PickupOrders {
  getSelfPickupfromStoreDataLoading = false;
  getSelfPickupfromStoreData: Order[] | null = null;
  /** Why the last keyword search failed; no pickup orders are then listed. */
  searchError: ApiFailure | null = null;
  getStoreOrderDetailsLoading = false;
  getStoreOrderDetailsResponse: Order | null = null;
  getStoreOrderDetailsError: ApiFailure | null = null;

  constructor(private readonly search: OrderSearch) {
    makeTopic(this);
  }

  fetchSelfPickupfromStoreDetails(tabFilter: Filter = {}) {
    const filter = JSON.stringify(withinDates(tabFilter, this.search.selectedDateFilter));
    return this.load(() => publicApiService.getStoreOrderSelfPickup({ sort: NEWEST_FIRST, filter }));
  }

  getStoreOrderPickupByKeyword(keyword: string) {
    const filter = withinDates(keywordFilter(keyword), this.search.selectedDateFilter);
    return this.load(
      () => publicApiService.getStoreOrderPickupByKeyword({ filter, sort: NEWEST_FIRST, limit: 10 }),
      (failure) => {
        this.searchError = failure;
        // The orders held from before must not pass for this keyword's matches.
        this.getSelfPickupfromStoreData = null;
      },
    );
  }

  async getSingleStoreOrderDetails(query: ListQuery): Promise<Outcome<Order>> {
    const outcome = await request(
      this,
      'getStoreOrderDetails',
      () => publicApiService.getSingleStoreOrderDetails(query),
      {
        select: firstOrder,
        onSuccess: (order) => {
          if (order) this.refreshListed(order);
          else this.getStoreOrderDetailsError = NO_ORDER;
        },
      },
    );
    if (outcome.status !== 'fulfilled') return outcome;
    return outcome.data
      ? { status: 'fulfilled', data: outcome.data }
      : { status: 'rejected', failure: NO_ORDER };
  }

  private refreshListed(order: Order) {
    this.getSelfPickupfromStoreData =
      this.getSelfPickupfromStoreData?.map((listed) => fresher(listed, order)) ?? null;
  }

  private load(call: () => Promise<ApiResult<Order[] | null>>, onFailure?: (failure: ApiFailure) => void) {
    this.searchError = null;
    return request(
      this,
      { loading: 'getSelfPickupfromStoreDataLoading', response: 'getSelfPickupfromStoreData' },
      call,
      { select: (orders) => orders ?? [], onFailure },
    );
  }
}
