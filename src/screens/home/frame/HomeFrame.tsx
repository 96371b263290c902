import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadingOverlay } from '@/components';
import { useStores } from '@/stores/useStores';
import { Colors } from '@/theme';
import { isVietnam } from '@/utils/session';
import { FloatingBannerShop } from '../overlays/FloatingBannerShop';
import { FloatingBottomBanner } from '../overlays/FloatingBottomBanner';
import { InvalidQrToast, useInvalidLink } from '../overlays/InvalidQrToast';
import { ModalBannerPopUp } from '../overlays/ModalBannerPopUp';
import { TourHome } from '../overlays/TourHome';
import { usePopUpBanner } from '../overlays/usePopUpBanner';
import { StoreLocationPopup } from '../stores/StoreLocationPopup';
import { ShopScreenPlaceholder } from './ShopScreenPlaceholder';
import type { Home } from './useHome';

interface HomeFrameProps {
  home: Home;
  header: ReactNode;
  /** The scrolling content. */
  children: ReactNode;
}

/** The page around either home, and all that lies over it. */
export const HomeFrame = observer(({ home, header, children }: HomeFrameProps) => {
  const { authStore, shopStore } = useStores();
  const page = [styles.page, { paddingTop: useSafeAreaInsets().top }];
  const invalidLink = useInvalidLink();
  const popUp = usePopUpBanner();
  const { isFocused, isVisited, tour, location, scroll } = home;

  if (!home.isReady)
    return (
      <View style={page}>
        <ShopScreenPlaceholder />
      </View>
    );

  // One at a time: iOS shows no second modal over the first.
  const mayInterrupt = isFocused && isVisited && !invalidLink.visible;
  const showsPopUp = mayInterrupt && tour.isDone && popUp.isOpen;

  return (
    <View style={page}>
      {header}
      {children}
      <FloatingBottomBanner />
      {tour.isDone && <FloatingBannerShop visible={scroll.isAtRest} />}
      <LoadingOverlay useBox show={shopStore.bag.updateCartLoading || authStore.isBranchLoading} />
      <InvalidQrToast {...invalidLink} />
      {mayInterrupt && tour.isDue && !authStore.isNavigationViaDeeplink && <TourHome onStop={tour.finish} />}
      {showsPopUp && <ModalBannerPopUp data={popUp.banners} onClose={popUp.close} />}
      {isFocused && popUp.wasClosed && location.position && !isVietnam() && (
        <StoreLocationPopup latlong={location.position} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.WHITE },
});
