import { StyleSheet } from 'react-native';
import type { Banner } from '@/types/banner';
import { pictureOfType } from '@/utils/banners';
import { Image } from '../Image/Image';

/** The picture above the flash-sale page and its search results. */
export function FlashSaleBanner({ banners }: { banners: readonly Banner[] | null }) {
  const uri = pictureOfType(banners?.[0], 'mobile_web');
  return uri ? <Image source={{ uri }} resizeMode="cover" style={styles.banner} /> : null;
}

const styles = StyleSheet.create({
  banner: { width: '100%', aspectRatio: 8 / 3 },
});
