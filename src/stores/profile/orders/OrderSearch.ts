import { publicApiService } from '@/services/publicApi';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { OrderDateFilter } from '@/types/orderRequests';
import { orderDateFilters } from './orderFilters';

/** The keyword and dates that narrow the orders of one list screen. */
export class OrderSearch {
  searchKeyword = '';
  /** From the keyword being cleared until the list has reloaded. */
  orderClearSearchLoading = false;
  selectedDateFilter: OrderDateFilter | null = null;
  userFirstOrderDate: string | null = null;
  orderDateFilterList: OrderDateFilter[] = [];

  constructor() {
    makeTopic(this);
  }

  updateOrderSearch(keyword: string) {
    if (keyword === '') this.orderClearSearchLoading = true;
    this.searchKeyword = keyword;
  }

  updateDateFilter(range: OrderDateFilter | null) {
    this.selectedDateFilter = range;
  }

  getUserFirstOrder() {
    return request(
      this,
      { key: 'firstOrder' },
      () => publicApiService.getOrderDetails({ sort: 'created_at', limit: 1 }),
      {
        onSuccess: (orders) => {
          this.userFirstOrderDate = orders?.[0]?.created_at ?? this.userFirstOrderDate;
          this.offerDateFilters();
        },
        onFailure: this.offerDateFilters,
      },
    );
  }

  private offerDateFilters() {
    this.orderDateFilterList = orderDateFilters(this.userFirstOrderDate);
  }
}
