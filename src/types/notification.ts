/** Unread notifications by category; `pesanan` are those about orders. */
export type NotificationCounts = Partial<Record<'event' | 'info' | 'pesanan' | 'promo', number>>;
