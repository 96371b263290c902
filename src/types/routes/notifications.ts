export type NotificationRoutes = {
  NotificationCenterScreen: undefined;
  ShowPesananData: undefined;
  ShowPromoNotification: { flag: 'promo' | 'event' | 'info'; title: string };
};
