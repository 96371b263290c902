import { notifications } from '@/platform/notifications';
import { pushMessaging } from '@/platform/pushMessaging';
import { pushToken } from '@/utils/pushToken';

const logAs = (label: string) => (error: unknown) => {
  console.log(label, String(error));
  return null;
};

async function getFcmToken() {
  const token = await pushMessaging.getToken().catch(logAs('Error getting FCM token:'));
  if (token) await pushToken.keep(token);
}

/** Asks for the permission if need be, then keeps the push token for the next sign-in to post. */
export async function checkPermission() {
  let allowed = await notifications.isAllowed().catch(logAs('Error checking permission:'));
  if (allowed === false)
    allowed = await notifications.requestPermission().catch(logAs('Error requesting permission:'));
  if (allowed) await getFcmToken();
}
