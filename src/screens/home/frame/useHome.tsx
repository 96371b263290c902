import { useIsFocused } from '@react-navigation/native';
import { reaction } from 'mobx';
import { useEffect, useState } from 'react';
import { insiderVisitHomepage } from '@/analytics/insiderTracking/browsing';
import { useTour } from '@/components';
import { askRequiredVersion } from '@/components/ForceUpdate/useDueUpdate';
import { useDevicePosition } from '@/hooks/useDevicePosition';
import { useRefresh } from '@/hooks/useRefresh';
import { RefreshControl } from '@/platform/RefreshControl';
import { whenIdle } from '@/platform/whenIdle';
import { useStores } from '@/stores/useStores';
import { Colors } from '@/theme';
import { processDeleteQueue } from '@/utils/deleteQueue';
import { shownOnce } from '@/utils/shownOnce';
import type { HomeLoads } from './homeLoads';
import { useHomeScroll } from './useHomeScroll';

/** What both generations of the home do: load on focus, run the tour, find the user and refresh. */
export function useHome(loads: HomeLoads) {
  const root = useStores();
  const isFocused = useIsFocused();
  const [isReady, setIsReady] = useState(false);
  // Nothing comes up over the home before that: a link that started the app may still lead away.
  const [isVisited, setIsVisited] = useState(false);
  const tour = useTour(shownOnce.homeTour);
  const location = useDevicePosition(isVisited && tour.isDone);
  const scroll = useHomeScroll();

  useEffect(() => {
    void processDeleteQueue();
  }, []);

  // A busy start may leave no idle moment for long after there is something to show.
  if (!isReady && isFocused && root.shopStore.banners.homeBannerCarouselData) setIsReady(true);

  useEffect(() => {
    if (!isFocused) return;
    // What a link opened has been left.
    root.authStore.setNavigationViaDeeplink(false);
    let cancel: (() => void) | undefined;
    const visit = () => {
      cancel?.();
      cancel = whenIdle(() => {
        void askRequiredVersion(root.shopStore);
        void root.authStore.signIn.refetchSSOToken();
        loads.onFocus(root);
        insiderVisitHomepage();
        setIsReady(true);
        setIsVisited(true);
      });
    };
    const stopWatching = reaction(() => root.authStore.authenticated, visit, { fireImmediately: true });
    return () => {
      stopWatching();
      cancel?.();
    };
  }, [isFocused, loads, root]);

  const refresh = useRefresh(() => {
    void askRequiredVersion(root.shopStore);
    void loads.onRefresh(root);
    void location.locate('return');
  });

  const refreshControl = (
    <RefreshControl {...refresh} tintColor={Colors.BUTTON_RED} colors={[Colors.BUTTON_RED]} />
  );

  return { isReady, isVisited, isFocused, tour, location, scroll, refreshControl };
}

export type Home = ReturnType<typeof useHome>;
