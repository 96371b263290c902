import type { TextKey } from '@/i18n';
import type { Filter } from '@/types/api';
import { getNotifFilterParams, ORDER_STATE_GROUPS } from '@/utils/orderLookups';

interface OrderTab {
  key: string;
  title: TextKey;
  orders: Filter;
  /** States go to the pickup list as plain values. Without a filter the tab has no carousel. */
  pickups?: Filter;
}

function stateTab(key: keyof typeof ORDER_STATE_GROUPS, title: TextKey): OrderTab {
  const states = ORDER_STATE_GROUPS[key];
  return {
    key,
    title,
    orders: { ...getNotifFilterParams(key).filter, order_type: { $nin: ['In Store Pickup'] } },
    pickups: { kivo_state: states.length > 1 ? states : states[0] },
  };
}

export const ALL_TAB: OrderTab = { key: 'ALL', title: 'All', orders: {}, pickups: {} };

export const ORDER_TABS: OrderTab[] = [
  ALL_TAB,
  stateTab('MENUNGGU_PEMBAYARAN', 'Menunggu Pembayaran'),
  stateTab('DIPROSES', 'Diproses'),
  stateTab('DIKIRIM', 'Dikirim'),
  stateTab('READY_TO_PICKUP', 'Ready to Pickup'),
  {
    key: 'REFUND',
    title: 'Refund',
    orders: getNotifFilterParams('REFUND').filter,
    pickups: { kivo_state: 'Refunded' },
  },
  {
    key: 'SELESAI',
    title: 'Selesai',
    orders: { kivo_state: { $in: ['Delivered', 'Cancelled', 'Expired', 'Refunded', 'refund'] } },
  },
];

export const tabOf = (key?: string) => ORDER_TABS.find((tab) => tab.key === key) ?? ALL_TAB;
