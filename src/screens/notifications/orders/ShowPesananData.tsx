import { useCallback, useEffect } from 'react';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CategoryPage } from '../CategoryPage';
import { CENTRE_FILTERS } from '../categories';
import { announceRead, useOpenNotification } from '../useOpenNotification';
import { ShowPesananCard } from './ShowPesananCard';
import { useOrderActions } from './useOrderActions';

export function ShowPesananData() {
  const { inbox, pesanan } = useStores().NotificationStore;

  const reload = useCallback(() => {
    void inbox.getNotificationData();
    void pesanan.load(CENTRE_FILTERS.pesanan);
    void inbox.getAllNotificationCountData();
  }, [inbox, pesanan]);

  useEffect(() => {
    void inbox.readParticularTabNotification({ tab: 'pesanan' }).then(({ status }) => {
      if (status === 'fulfilled' || (status === 'rejected' && !pesanan.notifications)) reload();
    });
  }, [inbox, pesanan, reload]);

  const { perform, dialogs } = useOrderActions('list', reload);
  const { openOrder } = useOpenNotification((isMarked) => {
    if (!isMarked) return;
    announceRead();
    reload();
  });

  return (
    <CategoryPage
      list={pesanan}
      emptyDescription={t('Empty Notification Description')}
      renderItem={(item) => (
        <ShowPesananCard
          data={item}
          confirmNotification={() => openOrder(item, item.object?.id)}
          onAction={perform}
        />
      )}
    >
      {dialogs}
    </CategoryPage>
  );
}
