import { useState } from 'react';
import { insiderReInit } from '@/analytics/insiderTracking/identity';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import type { RootStore } from '@/stores/RootStore';
import { useStores } from '@/stores/useStores';
import type { CountryCode } from '@/types/session';
import { useMarketChoice } from './useMarketChoice';

const SETTLE_MS = 2000;

function reloadUserData({ profileStore, shopStore, trackingStore }: RootStore, code: CountryCode) {
  profileStore.reviewFilter.setFilterProfileBrandCategoriesParamData([]);
  return Promise.all([
    shopStore.counters.getCounterCartData(),
    shopStore.viewed.getRecentlyViewedProductData(true),
    trackingStore.recommendations.fetchRemoteConfigValues(code === 'VN' ? 'Vietnam' : 'Indonesia'),
  ]);
}

function reloadShop({ reviewStore, shopStore }: RootStore, code: CountryCode) {
  reviewStore.experts.resetExpertReviewList();
  void shopStore.bag.getCartData();
  void shopStore.banners.getAllBannerData({ isRefresh: false });
  void shopStore.banners.getExclusiveBanners();
  if (code !== 'VN') void shopStore.homeCampaign.getHomePageCampaignData();
}

export function useCountrySwitch(isFirstLaunch: boolean) {
  const navigation = useRootNavigation();
  const stores = useStores();
  const { setMarket, openWelcome } = useMarketChoice();
  const [isBusy, setIsBusy] = useState(false);

  async function choose(code: CountryCode) {
    setIsBusy(true);
    // In this order: requests wait for the session write that `setMarket` has begun.
    const [isSet] = await Promise.all([setMarket(code), reloadUserData(stores, code)]);
    if (!isSet) return setIsBusy(false);
    setTimeout(() => setIsBusy(false), SETTLE_MS);
    reloadShop(stores, code);

    if (isFirstLaunch) return openWelcome();
    navigation.reset({ routes: [{ name: 'Profile', params: { screen: 'ProfileScreen' } }] });
    insiderReInit(stores.authStore.country);
  }

  return { isBusy, choose };
}
