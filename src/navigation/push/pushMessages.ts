import { Platform } from 'react-native';
import { insider } from '@/platform/insider';
import { notifications } from '@/platform/notifications';
import type { PushData } from '@/platform/pushMessaging';

const ORDER_CHANNEL = { id: 'order-history', name: 'Order History' };

const isFromInsider = (data: PushData) => data.source === 'Insider';

const displayNotification = ({ message_title, message_body }: PushData) =>
  notifications.show({ title: message_title, body: message_body, channel: ORDER_CHANNEL });

/** Shows an order message and hands a marketing one to its SDK. One message can be both. */
export async function handlePushMessage(data: PushData) {
  try {
    if (data.type === 'order') await displayNotification(data);
    if (isFromInsider(data)) await insider.handleNotification(data);
  } catch (error) {
    console.log('Error handling a push message:', String(error));
  }
}

/** It may run in a process started for the message alone, so it reads nothing but the message. */
export function handleBackgroundMessage(data: PushData) {
  console.log(
    '[FCM][setBackgroundMessageHandler]: Message handled in the background :',
    JSON.stringify({ data }),
  );
  return handlePushMessage(data);
}

/** An order notification names no order, so a press on it only brings the app to the front. */
export function handleNotificationPress(data: PushData) {
  if (!isFromInsider(data)) return;
  // iOS sends an app's own web address to the browser; its scheme comes back to the app.
  const address = Platform.OS === 'ios' && data.ins_dl_url_scheme?.replace('https://', 'kivo://');
  void insider.handleNotification(address ? { ...data, ins_dl_url_scheme: address } : data);
}
