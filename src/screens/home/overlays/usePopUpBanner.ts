import { useEffect, useState } from 'react';
import { device } from '@/platform/device';
import { useStores } from '@/stores/useStores';
import { dueUpdate } from '@/utils/appVersion';

/** Each new set of pop-up banners opens once, unless the legal statements or a forced update come first. */
export function usePopUpBanner() {
  const { authStore, profileStore, shopStore } = useStores();
  const { banners } = shopStore;
  const { popupBannerData } = banners;
  const [isWanted, setIsWanted] = useState(false);
  const [wasClosed, setWasClosed] = useState(false);

  const profile = profileStore.own.getProfileResponse;
  const isUserFree = Boolean(
    !authStore.authenticated || profile?.is_agree_to_legal_statements || profile?.is_fb_registered_pending,
  );

  useEffect(() => {
    const first = popupBannerData?.[0];
    if (first && isUserFree && banners.popUpBannerVisible) setIsWanted(Boolean(first.is_active_for_apps));
  }, [popupBannerData, isUserFree, banners]);

  const mustUpdate = dueUpdate(shopStore.requiredAppVersionResponse, device.appVersion) !== undefined;

  return {
    banners: popupBannerData ?? [],
    isOpen: isWanted && banners.popUpBannerVisible && !mustUpdate && Boolean(popupBannerData?.length),
    wasClosed,
    close() {
      setIsWanted(false);
      setWasClosed(true);
      banners.closePopUpBanner();
    },
  };
}
