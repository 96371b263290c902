import {
  API_NOTIFICATION_COUNT_KIVO,
  API_NOTIFICATIONS_KIVO,
  API_PREFERENCE_TOGGLE_KIVO,
  API_READ_ALL_NOTIFICATION,
} from '@/config/endpoints';
import { client } from '@/services/http/client';
import { repeatablePost } from '@/services/http/make';
import { read } from '@/services/http/read';
import type { ApiResponse, Filter, ListQuery } from '@/types/api';
import type {
  Notification,
  NotificationCategory,
  NotificationCounts,
  NotificationPreferences,
  NotificationRef,
} from '@/types/notification';

const ALL = { notification_category: 'all' };

const findNotifications = (params: ListQuery) => read<Notification[]>(API_NOTIFICATIONS_KIVO, params);

const markSeen = (filter: Filter) =>
  repeatablePost(API_READ_ALL_NOTIFICATION, undefined, { params: { filter } });

export const notifications = {
  getPreferenceToggle: () => read<NotificationPreferences>(API_PREFERENCE_TOGGLE_KIVO),

  getUpdatePreferenceToggle: ({
    user,
    enable_promo,
    enable_pesanan,
    enable_event,
    enable_info,
  }: NotificationPreferences) =>
    client.put<ApiResponse<NotificationPreferences>>(API_PREFERENCE_TOGGLE_KIVO, {
      user,
      enable_promo,
      enable_pesanan,
      enable_event,
      enable_info,
    }),

  getNotification: () => findNotifications({ skip: 0, limit: 10, sort: '-created_at' }),

  /** Serves the lists of every category. */
  getPesananNotification: findNotifications,

  getNotificationCount: () => read<NotificationCounts>(API_NOTIFICATION_COUNT_KIVO, { filter: ALL }),

  getCounterNotification: () =>
    read<NotificationCounts>(API_NOTIFICATION_COUNT_KIVO, { filter: JSON.stringify(ALL) }),

  readAllNotificationAPI: () => markSeen({ ...ALL, is_beauty_trovia: true }),

  readParticularNotificationAPI: ({ notification_category, _id }: NotificationRef) =>
    markSeen({ notification_category, _id }),

  readParticularTabNotificationAPI: ({ tab }: { tab: NotificationCategory }) =>
    markSeen({ notification_category: tab }),
};
