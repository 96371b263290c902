import { useEffect } from 'react';
import { notifications } from '@/platform/notifications';
import { pushMessaging } from '@/platform/pushMessaging';
import { handleNotificationPress, handlePushMessage } from './pushMessages';
import { checkPermission } from './pushToken';

export function PushNotification() {
  useEffect(() => void checkPermission(), []);
  useEffect(() => pushMessaging.onMessage(handlePushMessage), []);
  useEffect(() => notifications.onPress(handleNotificationPress), []);
  return null;
}
