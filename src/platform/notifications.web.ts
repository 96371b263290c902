import type { notifications as PhoneNotifications } from './notifications';
import { onReceived, recordSent } from './previewBridge';
import { showPreviewNotice } from './previewNotice';
import { previewAllows, previewPrompt } from './previewPermissions';

export const notifications: typeof PhoneNotifications = {
  isAllowed: async () => previewAllows('notifications'),
  requestPermission: async () => previewPrompt('notifications') === 'granted',

  async show(notification) {
    if (!previewAllows('notifications')) return;
    recordSent('notification', notification);
    showPreviewNotice([notification.title, notification.body].filter(Boolean).join(': '));
  },

  onPress: (listener) => onReceived('notificationPress', listener),
};
