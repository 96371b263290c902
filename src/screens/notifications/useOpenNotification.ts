import { useNavigation } from '@react-navigation/native';
import { useStores } from '@/stores/useStores';
import type { Notification } from '@/types/notification';
import { getScreen } from '@/utils/getScreen';
import { showToast } from '@/utils/toast';
import { isEventOrder, opensOrder } from './orders/orderRules';

export const announceRead = () => showToast({ text1: 'Notif read all' });

/** A tap marks an unread notification, tells `afterMark` how that went, and opens its subject either way. */
export function useOpenNotification(afterMark: (isMarked: boolean) => void) {
  const navigation = useNavigation();
  const { inbox } = useStores().NotificationStore;

  async function readThen({ seen, notification_category, _id }: Notification, open: () => void) {
    if (!seen) {
      const { status } = await inbox.readParticularNotification({ notification_category, _id });
      if (status === 'ignored') return;
      afterMark(status === 'fulfilled');
      if (!navigation.isFocused()) return;
    }
    open();
  }

  function openOrder(notification: Notification, id: string | undefined) {
    const order = notification.object;
    if (!order || !id || !opensOrder(order)) return;
    void readThen(notification, () =>
      navigation.navigate('OrderDetailScreen', { id, isEvent: isEventOrder(order) }),
    );
  }

  function openLink(notification: Notification) {
    const link = notification.object?.more_info;
    void readThen(notification, () => {
      if (link) getScreen({ pageType: link.page_type, valueType: link.value_type, navigation });
    });
  }

  return { openOrder, openLink };
}
