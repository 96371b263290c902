import { t } from '@/i18n';
import { NotificationCenterScreen } from '@/screens/notifications/centre/NotificationCenterScreen';
import { ShowPromoNotification } from '@/screens/notifications/news/ShowPromoNotification';
import { ShowPesananData } from '@/screens/notifications/orders/ShowPesananData';
import type { NotificationRoutes } from '@/types/routes/notifications';
import { leftTitle } from '../header/headerSpec';
import type { RouteTable } from '../routeEntry';

export const notificationRoutes: RouteTable<NotificationRoutes> = {
  NotificationCenterScreen: {
    screen: () => NotificationCenterScreen,
    header: () => leftTitle(t('Notification'), { right: { type: 'right', threedots: false, setting: true } }),
  },
  ShowPesananData: {
    screen: () => ShowPesananData,
    header: () => leftTitle(t('Order')),
  },
  ShowPromoNotification: {
    screen: () => ShowPromoNotification,
    header: ({ title }) => leftTitle(title),
  },
};
