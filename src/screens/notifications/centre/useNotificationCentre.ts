import { useCallback, useEffect } from 'react';
import { useWhileMissing } from '@/hooks/useWhileMissing';
import type { Outcome } from '@/stores/core/request';
import { useStores } from '@/stores/useStores';
import { removeDuplicateArrayByID } from '@/utils/lists';
import { isVietnam } from '@/utils/session';
import { CATEGORIES, CENTRE_FILTERS, newestFirst } from '../categories';

/** For an observer: what the four category lists hold, as one list. */
export function useNotificationCentre() {
  const { NotificationStore: store, kivoTroviaStore, authStore } = useStores();
  const { inbox } = store;
  const { authenticated } = authStore;

  const reload = useCallback(() => {
    void inbox.getNotificationData();
    void kivoTroviaStore.getSettingsData();
    for (const category of CATEGORIES) void store[category].load(CENTRE_FILTERS[category]);
    void inbox.getAllNotificationCountData();
  }, [store, inbox, kivoTroviaStore]);

  useEffect(() => {
    if (authenticated) reload();
  }, [authenticated, reload]);

  const failed = CATEGORIES.filter((category) => store[category].pager.error);
  async function loadFailed(): Promise<Outcome<unknown>> {
    const reads: Promise<Outcome<unknown>>[] = failed.map((category) =>
      store[category].load(CENTRE_FILTERS[category]),
    );
    if (inbox.getNotificationCountError) reads.push(inbox.getAllNotificationCountData());
    const outcomes = await Promise.all(reads);
    return outcomes.find(({ status }) => status === 'rejected') ?? { status: 'ignored' };
  }
  useWhileMissing(failed.length === 0 && !inbox.getNotificationCountError, loadFailed);

  // Trovia's news may come with more than one category.
  const held = removeDuplicateArrayByID(CATEGORIES.flatMap((category) => store[category].pager.items));
  const isEmpty = held.length === 0;
  // The list shows with the first answer and fills in, but is never called empty too early.
  const awaitsFirstAnswer = isEmpty
    ? CATEGORIES.some((category) => store[category].loading)
    : inbox.getNotificationLoading && inbox.getNotificationCountLoading && store.pesanan.loading;

  return {
    notifications: newestFirst(held).filter(
      ({ notification_category }) => !(isVietnam() && notification_category === 'beauty_trovia'),
    ),
    isEmpty,
    hasFailed: failed.length > 0,
    isBusy: inbox.readNotificationLoading || awaitsFirstAnswer,
    reload,
    loadFailed,
  };
}
