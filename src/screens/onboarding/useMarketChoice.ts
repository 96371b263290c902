import { insiderInit } from '@/analytics/insiderTracking/identity';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { reloadI18n } from '@/i18n';
import { useStores } from '@/stores/useStores';
import type { CountryCode } from '@/types/session';
import { GENERIC_FAILURE } from '@/utils/failure';
import { showErrorToast } from '@/utils/toast';

/** The steps that every way of settling the market shares. */
export function useMarketChoice() {
  const navigation = useRootNavigation();
  const { authStore } = useStores();

  return {
    /** Resolves to false, having told the user, when the choice could not be stored. */
    async setMarket(code: CountryCode) {
      try {
        await authStore.setCountry(code);
        // It reads the stored session, so it has to come second.
        await reloadI18n();
        return true;
      } catch {
        showErrorToast(GENERIC_FAILURE);
        return false;
      }
    },

    openWelcome() {
      navigation.reset({ routes: [{ name: 'WelcomeWalkthrough' }] });
      insiderInit(authStore.country);
    },
  };
}
