import { when } from 'mobx';
import { insiderIdentifiers, insiderInit } from '@/analytics/insiderTracking/identity';
import { splash } from '@/platform/splash';
import { prefetchFirstSlide } from '@/screens/home/banners/firstSlide';
import type { RootStore } from '@/stores/RootStore';
import type { ShopStore } from '@/stores/shop/ShopStore';
import { completionFlag } from '@/utils/completionFlag';

/**
 * Asks for what the home shows, before the first screen is evaluated and drawn, so that the home is drawn with it. Returns
 * the way to stop waiting for its first slide.
 */
export function loadHomeAhead(shopStore: ShopStore) {
  const { banners } = shopStore;
  shopStore.loadHome();
  return when(
    () => banners.homeBannerCarouselData !== null,
    () => void prefetchFirstSlide(banners.homeBannerCarouselData),
  );
}

/** Starts what else needs the session, and waits for none of it. */
export function loadOnStartUp({ authStore, trackingStore }: RootStore) {
  const { country, passWalkthrough } = authStore;
  void trackingStore.recommendations.fetchRemoteConfigValues(country);

  splash.hide();
  if (passWalkthrough && country) insiderInit(country);
}

async function loadMember({ authStore, profileStore, reviewStore, shopStore }: RootStore) {
  const userId = authStore.user?._id;
  const [account] = await Promise.all([
    reviewStore.account.getUsersAccounts(),
    shopStore.counters.getCounterCartData(),
    shopStore.viewed.getRecentlyViewedProductData(),
    authStore.user && insiderIdentifiers(authStore.user),
  ]);
  // Meanwhile another member may have signed in, or the profile itself have been loaded.
  if (account && authStore.user?._id === userId && !profileStore.own.hasLoaded)
    await profileStore.own.getProfileUserData(account);
}

/** Loads the member's or the guest's data. A user who left the profile completion unfinished is signed out. */
export async function loadForSignInState(root: RootStore) {
  const interrupted = await completionFlag.isRaised();
  // Signing out leads back here, as a guest.
  if (root.authStore.authenticated) return interrupted ? root.authStore.logout() : loadMember(root);

  // Left in place, the entry would also end every later sign-in that does not clear it.
  if (interrupted) await completionFlag.forget();
  await root.shopStore.guestBag.getNotAuthenticatedBag();
}
