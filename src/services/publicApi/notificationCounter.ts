import { API_NOTIFICATION_COUNT_KIVO } from '@/config/endpoints';
import { client } from '@/services/http/client';
import type { ApiResponse } from '@/types/api';
import type { NotificationCounts } from '@/types/notification';

export const notificationCounter = {
  getCounterNotification: () =>
    client.get<ApiResponse<NotificationCounts>>(API_NOTIFICATION_COUNT_KIVO, {
      params: { filter: JSON.stringify({ notification_category: 'all' }) },
    }),
};
