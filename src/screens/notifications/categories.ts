import { type IconComponent, svgIcons } from '@/assets';
import type { Filter } from '@/types/api';
import type { Notification, NotificationCategory } from '@/types/notification';

export type NewsCategory = Exclude<NotificationCategory, 'pesanan'>;

export const CATEGORIES: NotificationCategory[] = ['pesanan', 'promo', 'event', 'info'];

const INFO_VERBS = ['info', 'earn-points-congrats', 'complete-bp', 'user-register-success', 'earn_points'];

export const CENTRE_FILTERS: Record<NotificationCategory, Filter> = {
  pesanan: { notification_category: 'pesanan' },
  promo: { notification_category: 'promo' },
  event: { notification_category: 'event' },
  info: { notification_category: 'info', verb: { $in: INFO_VERBS }, is_beauty_trovia: true },
};

/** On the categories' own screens, Trovia's news come with the info list alone. */
export const NEWS_FILTERS: Record<NewsCategory, Filter> = {
  promo: { notification_category: 'promo', is_beauty_trovia: false },
  event: { notification_category: 'event', is_beauty_trovia: false },
  info: { notification_category: 'info', is_beauty_trovia: true, verb: { $in: INFO_VERBS } },
};

export function newsIcon(category: Notification['notification_category']): IconComponent {
  if (category === 'promo') return svgIcons.ICON_NOTIF_BAGINFOICON;
  return category === 'event' ? svgIcons.ICON_NOTIF_INFOBAG : svgIcons.ICON_NOTIF_INFOEVENTBAG;
}

const timeOf = ({ created_at = '' }: Notification) => Date.parse(created_at) || 0;

/** Notifications of the same moment keep their order. */
export const newestFirst = (notifications: Notification[]) =>
  [...notifications].sort((a, b) => timeOf(b) - timeOf(a));
