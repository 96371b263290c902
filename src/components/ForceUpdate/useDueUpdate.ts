import { reaction } from 'mobx';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { device } from '@/platform/device';
import type { ShopStore } from '@/stores/shop/ShopStore';
import { useStores } from '@/stores/useStores';
import { dueUpdate } from '@/utils/appVersion';
import { PLATFORM_NAME } from '@/utils/platformName';

export const askRequiredVersion = (shopStore: ShopStore) =>
  shopStore.getAppRequiredVersion({ filter: { version: device.appVersion }, limit: 1 }, PLATFORM_NAME);

/** Asks at once, on a change of country or walkthrough, and at each return to the foreground. */
export function useDueUpdate() {
  const { authStore, shopStore } = useStores();

  useEffect(() => {
    const check = () => askRequiredVersion(shopStore);
    const stopWatching = reaction(() => [authStore.country, authStore.passWalkthrough], check, {
      fireImmediately: true,
    });
    const foreground = AppState.addEventListener('change', (state) => state === 'active' && check());
    return () => {
      stopWatching();
      foreground?.remove();
    };
  }, [authStore, shopStore]);

  return authStore.passWalkthrough
    ? dueUpdate(shopStore.requiredAppVersionResponse, device.appVersion)
    : undefined;
}
