import type { BannerLink } from './banner';
import type { OrderedVariant } from './orderProduct';

/** "pesanan" is orders. */
export type NotificationCategory = 'pesanan' | 'promo' | 'event' | 'info';

interface NotifiedItem {
  id: number;
  name?: string;
  is_reviewed?: boolean;
  classification?: string;
  combinations?: OrderedVariant | OrderedVariant[];
}

export interface NotifiedLine extends NotifiedItem {
  /** On a pack item that stands in for its pack: a list of one, holding its `combinations`. */
  combination?: OrderedVariant | NotifiedItem['combinations'][];
  pack_detail?: NotifiedItem[];
}

/** A summary of the order for an order notification; a picture, a timer and a link for the others. */
export interface NotificationSubject {
  _id?: string;
  id?: string;
  kivo_state?: string;
  order_source?: string;
  can_track_order?: boolean;
  can_package_received_order?: boolean;
  refund_request_status?: string;
  points_value?: number;
  product_image?: string;
  products?: NotifiedLine[];

  image?: string;
  /** When the event ends. */
  event_timer?: string;
  more_info?: BannerLink;
}

export interface Notification {
  _id: string;
  id?: string;
  notification_category: NotificationCategory | 'beauty_trovia';
  verb?: string;
  is_beauty_trovia?: boolean;
  seen?: boolean;
  title_text?: string;
  /** HTML. */
  content?: string;
  created_at?: string;
  object?: NotificationSubject;
}

export type NotificationRef = Pick<Notification, '_id' | 'notification_category'>;

export type NotificationCounts = Partial<Record<NotificationCategory, number>>;

export interface NotificationPreferences {
  user?: string;
  enable_promo?: boolean;
  enable_pesanan?: boolean;
  enable_event?: boolean;
  enable_info?: boolean;
}
