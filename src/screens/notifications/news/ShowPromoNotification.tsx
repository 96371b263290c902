import { useCallback, useEffect } from 'react';
import { useStableCallback } from '@/hooks/useStableCallback';
import { type TextKey, t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import type { ScreenProps } from '@/types/navigation';
import { CategoryPage } from '../CategoryPage';
import { NEWS_FILTERS, type NewsCategory } from '../categories';
import { useOpenNotification } from '../useOpenNotification';
import { ShowEventPromoCard } from './ShowEventPromoCard';

const EMPTY_DESCRIPTIONS: Record<NewsCategory, TextKey> = {
  promo: 'Empty Notification Description Promo',
  event: 'Empty Notification Description Event',
  info: 'Empty Notification Description Info',
};

export function ShowPromoNotification({ route }: ScreenProps<'ShowPromoNotification'>) {
  const { flag } = route.params;
  const { inbox, [flag]: list } = useStores().NotificationStore;

  const reload = useCallback(() => {
    void list.load(NEWS_FILTERS[flag]);
    void inbox.getAllNotificationCountData();
  }, [flag, inbox, list]);

  useEffect(() => {
    void inbox
      .readParticularTabNotification({ tab: flag })
      .then(({ status }) => status === 'fulfilled' && reload());
    reload();
  }, [flag, inbox, reload]);

  const { openLink } = useOpenNotification((isMarked) => isMarked && reload());
  const open = useStableCallback(openLink);

  return (
    <CategoryPage
      list={list}
      reload={reload}
      emptyDescription={t(EMPTY_DESCRIPTIONS[flag])}
      renderItem={(item) => <ShowEventPromoCard data={item} listedUnder={flag} confirmNotification={open} />}
    />
  );
}
