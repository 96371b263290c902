import type { Filter } from '@/types/api';

const COURIER_TEXTS = new Map([
  ['ALLOCATING', 'Pesanan sedang diproses. Mencari driver'],
  ['PENDING_PICKUP', 'Driver sedang menuju lokasi penjual'],
  ['PICKING_UP', 'Driver pickup pesanan'],
  ['PENDING_DROP_OFF', 'Driver pickup pesanan'],
  ['COMPLETED', 'Pesanan telah sampai tujuan'],
]);

/** The instant couriers run in Indonesia only, so these texts are not translated. */
export const courierTrackStatusText = (state: string, driverName?: string | null) =>
  state === 'IN_DELIVERY'
    ? `Driver sedang mengantar pesanan ke tujuan. Nama :\n${driverName ?? ''}`
    : (COURIER_TEXTS.get(state) ?? state);

const inStates = (...states: string[]) => ({ kivo_state: { $in: states } });

const SHORTCUT_FILTERS = new Map<string, Filter>([
  ['MENUNGGU_PEMBAYARAN', inStates('Waiting Payment', 'Waiting payment', 'Payment verification')],
  [
    'DIPROSES',
    inStates('Order in progress', 'Payment accepted', 'Waiting for E-Gift delivery', 'Order Verified'),
  ],
  ['DIKIRIM', inStates('Shipped')],
  ['READY_TO_PICKUP', inStates('Ready to Pickup')],
  ['REFUND', { refund_state: 'Waiting for Refund Details', refund_request_status: 'initiated' }],
]);

/** The query behind the count badge of an order-status shortcut. */
export const getNotifFilterParams = (key: string): { filter: Filter } => ({
  filter: { ...SHORTCUT_FILTERS.get(key) },
});
