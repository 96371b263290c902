import { useState } from 'react';
import { insiderReInit } from '@/analytics/insiderTracking/identity';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import type { RootStore } from '@/stores/RootStore';
import { useStores } from '@/stores/useStores';
import type { CountryCode } from '@/types/session';
import { useMarketChoice } from './useMarketChoice';

const SETTLE_MS = 2000;

/** What the market's own loads leave out. */
function reload({ shopStore }: RootStore, code: CountryCode) {
  void shopStore.viewed.getRecentlyViewedProductData(true);
  void shopStore.bag.getCartData();
  if (code === 'VN') return;
  void shopStore.banners.getExclusiveBanners();
  void shopStore.homeCampaign.getHomePageCampaignData();
}

export function useCountrySwitch(isFirstLaunch: boolean) {
  const navigation = useRootNavigation();
  const stores = useStores();
  const { setMarket, openWelcome } = useMarketChoice();
  const [isBusy, setIsBusy] = useState(false);

  async function choose(code: CountryCode) {
    setIsBusy(true);
    if (!(await setMarket(code))) return setIsBusy(false);
    setTimeout(() => setIsBusy(false), SETTLE_MS);
    reload(stores, code);

    if (isFirstLaunch) return openWelcome();
    navigation.reset({ routes: [{ name: 'Profile', params: { screen: 'ProfileScreen' } }] });
    insiderReInit(stores.authStore.country);
  }

  return { isBusy, choose };
}
