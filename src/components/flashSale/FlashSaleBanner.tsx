import { StyleSheet } from 'react-native';
import type { Banner } from '@/types/banner';
import { pictureOfType } from '@/utils/banners';
import { Image } from '../Image/Image';
import { Shimmer } from '../skeletons/Shimmer';

interface FlashSaleBannerProps {
  banners: readonly Banner[] | null;
  /** Keeps the picture's room until it is known. */
  isAwaited?: boolean;
}

/** The picture above the flash-sale page and its search results. */
export function FlashSaleBanner({ banners, isAwaited }: FlashSaleBannerProps) {
  const uri = pictureOfType(banners?.[0], 'mobile_web');
  if (isAwaited) return <Shimmer style={styles.banner} />;
  return uri ? <Image source={{ uri }} resizeMode="cover" style={styles.banner} /> : null;
}

const styles = StyleSheet.create({
  banner: { width: '100%', aspectRatio: 8 / 3 },
});
