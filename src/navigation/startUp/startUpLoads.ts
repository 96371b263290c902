import { insiderIdentifiers, insiderInit } from '@/analytics/insiderTracking/identity';
import { splash } from '@/platform/splash';
import type { RootStore } from '@/stores/RootStore';
import { getAsyncStorageData, removeAsyncStorageData } from '@/utils/storageHelpers';

const COMPLETION_KEY = 'isOnCompleteProfileFlow';

/** Starts what the shop home needs, and waits for none of it. */
export function loadOnStartUp({ authStore, trackingStore }: RootStore) {
  const { country, passWalkthrough } = authStore;
  void trackingStore.recommendations.fetchRemoteConfigValues(country);

  splash.hide();
  if (passWalkthrough && country) void insiderInit(country);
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

/** Loads the member's or the guest's data. A user who left the profile completion unfinished is signed out. */
export async function loadForSignInState(root: RootStore) {
  const { authStore, shopStore } = root;
  const interrupted = (await getAsyncStorageData(COMPLETION_KEY)) === 'true';
  const { authenticated } = authStore;

  if (interrupted) {
    // Left in place, it would also end every later sign-in that does not clear it.
    await removeAsyncStorageData(COMPLETION_KEY);
    void authStore.logout();
  }
  if (!authenticated) await shopStore.guestBag.getNotAuthenticatedBag();
  else if (!interrupted) await loadMember(root);
}
