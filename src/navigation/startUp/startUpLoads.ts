import { insiderIdentifiers, insiderInit } from '@/analytics/insiderTracking/identity';
import { splash } from '@/platform/splash';
import type { RootStore } from '@/stores/RootStore';
import { completionFlag } from '@/utils/completionFlag';

/** Starts what the shop home needs, and waits for none of it. */
export function loadOnStartUp({ authStore, shopStore, trackingStore }: RootStore) {
  const { country, passWalkthrough } = authStore;
  shopStore.loadHome();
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
