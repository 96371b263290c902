import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { usePause } from '@/hooks/usePause';
import { useStableCallback } from '@/hooks/useStableCallback';
import { afterInteractions } from '@/platform/afterInteractions';
import { useStores } from '@/stores/useStores';
import type { OrderDateFilter } from '@/types/orderRequests';
import type { OrderRoutes } from '@/types/routes/orders';
import { ALL_TAB, tabOf } from './orderTabs';

const TYPING_PAUSE_MS = 1000;

/** Which orders are listed: a tab's or, on the first tab, those of a keyword and dates. */
export function useMyOrders(params: OrderRoutes['MyOrderScreen']) {
  const { orders, pickupOrders, orderSearch, orderDetail } = useStores().profileStore;
  const [tab, setTab] = useState(() => tabOf(params?.orderTab));
  const [isOpening, setOpening] = useState(true);
  const typing = usePause(TYPING_PAUSE_MS);
  const ownQuery = useRef<object>(undefined);

  const selectTab = useStableCallback((key?: string, dates: OrderDateFilter | null = null) => {
    const chosen = tabOf(key);
    typing.cancel();
    orderSearch.updateDateFilter(dates);
    orderSearch.updateOrderSearch('');
    setTab(chosen);
    setOpening(false);
    void orders.getMyOrderData({ ...chosen.orders });
    if (chosen.pickups) void pickupOrders.fetchSelfPickupfromStoreDetails(chosen.pickups);
    ownQuery.current = orders.pager.query;
  });

  function findMatches() {
    void orders.getOrderByKeyword(orderSearch.searchKeyword);
    void pickupOrders.getStoreOrderPickupByKeyword(orderSearch.searchKeyword);
    ownQuery.current = orders.pager.query;
  }

  function search(keyword: string) {
    orderSearch.updateOrderSearch(keyword);
    typing.start(findMatches);
  }

  useEffect(() => afterInteractions(orderSearch.getUserFirstOrder), [orderSearch]);
  useEffect(
    () => afterInteractions(() => selectTab(params?.activeTab ?? params?.orderTab)),
    [params, selectTab],
  );

  const onFocus = useStableCallback(() => {
    orderDetail.resetFetchOrderDetails();
    // Two stacks hold this screen and share one list.
    if (ownQuery.current && ownQuery.current !== orders.pager.query) selectTab(tab.key);
  });
  useFocusEffect(onFocus);

  return {
    tab,
    selectTab,
    search,
    filterByDate: (dates: OrderDateFilter | null) => selectTab(ALL_TAB.key, dates),
    retry: () => (orders.searching ? findMatches() : selectTab(tab.key, orderSearch.selectedDateFilter)),
    isSwitching: isOpening || orders.getMyOrderFilterLoading,
    pickups: (tab.pickups && pickupOrders.getSelfPickupfromStoreData) || [],
  };
}

export type OrderListing = ReturnType<typeof useMyOrders>;
