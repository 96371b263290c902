import type { Filter } from '@/types/api';
import type { Order } from '@/types/order';

/** An order that was just placed can come with `id_order` alone. */
export const orderIdOf = (order: Order | null) => order?._id || order?.id_order || '';

export const awaitsRefundDetails = (refundState?: string) => refundState === 'Waiting for Refund Details';

/** A partial refund keeps its state in a history of its own. */
export const refundStateOf = ({
  is_partial_refund,
  partial_refund_status_histories: history,
  refund_state,
}: Order) => (is_partial_refund && history?.at(-1)?.to_status?.name) || refund_state;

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

/** The display states behind each order-status tab and shortcut. */
export const ORDER_STATE_GROUPS = {
  MENUNGGU_PEMBAYARAN: ['Waiting Payment', 'Waiting payment', 'Payment verification'],
  DIPROSES: ['Order in progress', 'Payment accepted', 'Waiting for E-Gift delivery', 'Order Verified'],
  DIKIRIM: ['Shipped'],
  READY_TO_PICKUP: ['Ready to Pickup'],
};

const SHORTCUT_FILTERS = new Map<string, Filter>([
  ...Object.entries(ORDER_STATE_GROUPS).map(([key, $in]) => [key, { kivo_state: { $in } }] as const),
  ['REFUND', { refund_state: 'Waiting for Refund Details', refund_request_status: 'initiated' }],
]);

/** The query behind the count badge of an order-status shortcut. */
export const getNotifFilterParams = (key: string): { filter: Filter } => ({
  filter: { ...SHORTCUT_FILTERS.get(key) },
});
