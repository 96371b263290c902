import type { Notification, NotificationSubject, NotifiedLine } from '@/types/notification';

export type OrderAction = 'track' | 'confirmReceipt' | 'review' | 'refund';

const OPENING_STATES = ['Shipped', 'Delivered', 'refund', 'Payment accepted'];
const EVENT_SOURCES = ['event_microsite', 'event_microsite_ios', 'event_microsite_android'];

export const opensOrder = ({ kivo_state = '' }: NotificationSubject) => OPENING_STATES.includes(kivo_state);

export const isEventOrder = ({ order_source = '' }: NotificationSubject) =>
  EVENT_SOURCES.includes(order_source);

export const isReviewable = ({ is_reviewed, classification }: NotifiedLine) =>
  is_reviewed === false && classification !== 'egift' && classification !== 'bundle_virtual';

const ACTIONS: { state: string; when: (order: NotificationSubject) => unknown; use: OrderAction }[] = [
  {
    state: 'Shipped',
    when: (order) => order.can_track_order === true && order.can_package_received_order === false,
    use: 'track',
  },
  { state: 'Shipped', when: (order) => order.can_package_received_order === true, use: 'confirmReceipt' },
  { state: 'Delivered', when: (order) => order.products?.some(isReviewable), use: 'review' },
  { state: 'refund', when: (order) => order.refund_request_status === 'initiated', use: 'refund' },
];

export const actionOf = (order: NotificationSubject = {}) =>
  ACTIONS.find(({ state, when }) => order.kivo_state === state && when(order))?.use;

/** A delivered order none of whose products has a review. */
export const awaitsReviews = ({ object }: Notification) =>
  object?.kivo_state === 'Delivered' && object.products?.every(({ is_reviewed }) => is_reviewed !== true);

/** What the rating step needs of a line; null when the user has a variant to choose first. */
export function reviewSubject({ id, combination: held }: NotifiedLine) {
  // A pack item's variant comes wrapped in a list.
  const [combination, another] = [held].flat(2);
  if (another) return null;
  const { size, shade, variant } = combination ?? {};
  const direct = { ...(size && { size }), ...(shade && { shade }), ...(variant && { variant }) };
  return { id, combination, attributes: combination?.attribute ?? combination?.attributes ?? direct };
}
