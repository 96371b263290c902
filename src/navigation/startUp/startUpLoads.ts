import { insiderIdentifiers, insiderInit } from '@/analytics/insiderTracking/identity';
import { envConfig } from '@/config/envConfig';
import { splash } from '@/platform/splash';
import type { RootStore } from '@/stores/RootStore';
import { completionFlag } from '@/utils/completionFlag';

/** Starts what the shop home needs, and waits for none of it. */
export function loadOnStartUp({ authStore, shopStore, trackingStore }: RootStore) {
  const { country, passWalkthrough } = authStore;
  const inVietnam = country === 'Vietnam';
  const revamped = inVietnam ? envConfig.ENABLE_HOMEPAGE_REVAMP_VN : envConfig.ENABLE_HOMEPAGE_REVAMP_ID;

  void shopStore.banners.getAllBannerData({ isRefresh: false });
  void shopStore.shelves.getCatalogCategoriesData();
  void shopStore.shelves.getCatalogSectionDetailData();
  void shopStore.shelves.getNavigationMenus();
  if (revamped) void shopStore.homeCampaign.getHomePageCampaignData();
  else if (inVietnam) void shopStore.banners.getExclusiveBanners();
  void trackingStore.recommendations.fetchRemoteConfigValues(country);

  splash.hide();
  if (passWalkthrough && country) insiderInit(country);
}

async function loadMember({ authStore, profileStore, reviewStore, shopStore }: RootStore) {
  const [account] = await Promise.all([
    reviewStore.account.getUsersAccounts(),
    shopStore.counters.getCounterCartData(),
    shopStore.viewed.getRecentlyViewedProductData(),
    authStore.user && insiderIdentifiers(authStore.user),
  ]);
  if (account && authStore.authenticated) await profileStore.own.getProfileUserData(account);
}

async function signOutUnfinished({ authStore }: RootStore) {
  // Left in place, the entry would also end every later sign-in that does not clear it.
  await completionFlag.forget();
  await authStore.logout();
  // The sign-out failed, so the next start tries again.
  if (authStore.authenticated) await completionFlag.raise();
}

/** Loads the member's or the guest's data. A user who left the profile completion unfinished is signed out. */
export async function loadForSignInState(root: RootStore) {
  const interrupted = await completionFlag.isRaised();
  if (interrupted) void signOutUnfinished(root);

  if (!root.authStore.authenticated) await root.shopStore.guestBag.getNotAuthenticatedBag();
  else if (!interrupted) await loadMember(root);
}
