import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { DraggableFloatingView, Image } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import { BannerTap } from '../banners/BannerTap';
import { secondPicture } from '../banners/bannerRules';
import { CloseBadge } from './CloseBadge';

/** A small picture that can be dragged about. It shrinks away while `visible` is false. */
export const FloatingBannerShop = observer(({ visible }: { visible: boolean }) => {
  const { banners } = useStores().shopStore;
  const banner = banners.floatingIconShopData?.[0];
  if (!banner || !banners.floatingBannerShop) return null;

  return (
    <DraggableFloatingView>
      <Animated.View style={[motion.zoom, { transform: [{ scale: visible ? 1 : 0 }] }]}>
        <BannerTap banner={banner}>
          <Image source={{ uri: secondPicture(banner) }} useLoader={false} style={styles.picture} />
        </BannerTap>
        <CloseBadge
          label={t('Close banner')}
          size={20}
          style={styles.close}
          onPress={banners.closeFloatingBannerShop}
        />
      </Animated.View>
    </DraggableFloatingView>
  );
});

const styles = StyleSheet.create({
  picture: { width: CustomSpacing(95), height: CustomSpacing(95) },
  close: { top: 0, right: 0 },
});

const motion = css.create({
  zoom: { transitionProperty: 'transform', transitionDuration: 200, transitionTimingFunction: 'ease-out' },
});
