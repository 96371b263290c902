import { useEffect, useRef, useState } from 'react';
import { useRefresh } from '@/hooks/useRefresh';
import { useSignedIn } from '@/hooks/useSignedIn';
import { useStableCallback } from '@/hooks/useStableCallback';
import { afterInteractions } from '@/platform/afterInteractions';
import type { Outcome } from '@/stores/core/request';
import type { NewsfeedTab } from '@/stores/newsfeed/feed/queries';
import { useStores } from '@/stores/useStores';

/** The chosen tab and its loads. */
export function useFeed() {
  const { feed } = useStores().newsfeedStore;
  // An object, so that choosing the same tab again loads it again.
  const [choice, setChoice] = useState<{ tab: NewsfeedTab }>({ tab: 'semua' });
  const [hasStarted, setStarted] = useState(false);
  // Of which choice, since a list that has just been left may still report its end.
  const askedForRails = useRef<typeof choice>(undefined);
  const { tab } = choice;

  useEffect(
    () =>
      afterInteractions(() => {
        void feed.getNewsFeedData(choice);
        setStarted(true);
      }),
    [feed, choice],
  );

  function handleSort(next: NewsfeedTab) {
    feed.triggerNewsfeedTabLoader();
    setChoice({ tab: next });
  }

  const { selectedTab } = feed;
  const showVideos = useStableCallback(() => tab !== 'video' && handleSort('video'));
  useEffect(() => {
    if (selectedTab === 'video') showVideos();
  }, [selectedTab, showVideos]);

  useSignedIn(() => feed.reread(tab));

  const refresh = useRefresh(() => feed.getNewsFeedData({ tab }));

  async function loadRails(): Promise<Outcome<unknown>> {
    if (askedForRails.current === choice) return { status: 'ignored' };
    askedForRails.current = choice;
    const outcome = await feed.getNewsFeedData({ tab: 'semua', fetchMore: true });
    if (outcome.status === 'rejected') askedForRails.current = undefined;
    return outcome;
  }

  return { tab, hasStarted, handleSort, loadRails, refresh };
}
