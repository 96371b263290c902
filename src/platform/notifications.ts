import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import type { PushData } from './pushMessaging';

export interface LocalNotification {
  title?: string;
  body?: string;
  /** Android's channel, made on first use: high importance, the default sound, no vibration. */
  channel: { id: string; name: string };
}

const allows = ({ granted, ios }: Notifications.NotificationPermissionsStatus) =>
  granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;

// Without a handler nothing is shown in the foreground. Remote messages are the push handler's to show.
function showOwnInForeground() {
  Notifications.setNotificationHandler({
    async handleNotification({ request: { trigger } }) {
      const show = !(trigger && 'type' in trigger && trigger.type === 'push');
      return { shouldShowBanner: show, shouldShowList: show, shouldPlaySound: show, shouldSetBadge: false };
    },
  });
}

function dataOf({ content, trigger }: Notifications.NotificationRequest): PushData {
  // iOS keeps the fields of a remote message in its trigger.
  const fields = { ...(trigger && 'payload' in trigger ? trigger.payload : null), ...content.data };
  return Object.fromEntries(
    Object.entries(fields).flatMap(([key, value]) => (typeof value === 'string' ? [[key, value]] : [])),
  );
}

export const notifications = {
  isAllowed: async () => allows(await Notifications.getPermissionsAsync()),
  requestPermission: async () => allows(await Notifications.requestPermissionsAsync()),

  async show({ title, body, channel }: LocalNotification) {
    showOwnInForeground();
    const android = Platform.OS === 'android';
    if (android) {
      await Notifications.setNotificationChannelAsync(channel.id, {
        name: channel.name,
        importance: Notifications.AndroidImportance.HIGH,
        enableVibrate: false,
      });
    }
    await Notifications.scheduleNotificationAsync({
      content: { title, body, sound: true, priority: Notifications.AndroidNotificationPriority.HIGH },
      trigger: android ? { channelId: channel.id } : null,
    });
  },

  /** Returns the way to stop listening. */
  onPress(listener: (data: PushData) => void) {
    const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) =>
      listener(dataOf(notification.request)),
    );
    return () => subscription.remove();
  },
};
