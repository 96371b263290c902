import { publicApiService } from '@/services/publicApi';
import type { ApiFailure } from '@/types/api';
import type {
  Notification,
  NotificationCategory,
  NotificationCounts,
  NotificationRef,
} from '@/types/notification';
import { showFailure } from '@/utils/toast';
import { request, submit } from '../core/request';
import { makeTopic } from '../core/topic';

/** What spans the categories: the newest notifications, the unread counts and the read marks. */
export class Inbox {
  getNotificationLoading = false;
  getNotificationResponse: Notification[] | null = null;
  getNotificationError: ApiFailure | null = null;

  getNotificationCountLoading = false;
  /** A read mark does not lower them; the screens fetch them again. */
  getNotificationCountResponse: NotificationCounts | null = null;
  getNotificationCountError: ApiFailure | null = null;

  readNotificationLoading = false;
  readNotificationError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  getNotificationData() {
    return request(this, 'getNotification', publicApiService.getNotification);
  }

  getAllNotificationCountData() {
    return request(this, 'getNotificationCount', publicApiService.getNotificationCount);
  }

  readParticularNotification(notification: NotificationRef) {
    return submit(this, 'readNotification', () =>
      publicApiService.readParticularNotificationAPI(notification),
    );
  }

  readParticularTabNotification(category: { tab: NotificationCategory }) {
    return submit(this, 'readNotification', () =>
      publicApiService.readParticularTabNotificationAPI(category),
    );
  }

  readAllNotification(onSuccess?: () => void) {
    return submit(this, 'readNotification', publicApiService.readAllNotificationAPI, {
      onSuccess: () => onSuccess?.(),
      onFailure: showFailure,
    });
  }
}
