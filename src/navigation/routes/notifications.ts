import { t } from '@/i18n';
import type { NotificationRoutes } from '@/types/routes/notifications';
import { leftTitle } from '../header/headerSpec';
import { MAIN_STACKS, type RouteTable } from '../routeEntry';

export const notificationRoutes: RouteTable<NotificationRoutes> = {
  NotificationCenterScreen: {
    stacks: MAIN_STACKS,
    header: () => leftTitle(t('Notification'), { right: { type: 'right', threedots: false, setting: true } }),
  },
  ShowPesananData: {
    stacks: MAIN_STACKS,
    header: () => leftTitle(t('Order')),
  },
  ShowPromoNotification: {
    stacks: MAIN_STACKS,
    header: ({ title }) => leftTitle(title),
  },
};
