import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { logBannerClick } from '@/analytics/bannerClick';
import { Image, LoadingOverlay, VideoUrl } from '@/components';
import { t } from '@/i18n';
import { ShopBrandPage } from '@/stores/shop/brand/ShopBrandPage';
import { useStores } from '@/stores/useStores';
import { CustomSpacing, dimensions } from '@/theme';
import type { Banner } from '@/types/banner';
import { pictureOfType, targetOf } from '@/utils/banners';
import { getScreen } from '@/utils/getScreen';
import { isVideo } from '../banners/bannerRules';

interface BannerPopupContentProps {
  item: Banner;
  index: number;
  activeIndex: number;
  onClose: () => void;
}

export function BannerPopupContent({ item, onClose, ...place }: BannerPopupContentProps) {
  const navigation = useNavigation();
  const root = useStores();
  const [isOpening, setIsOpening] = useState(false);
  const isUp = useRef(false);
  const url = pictureOfType(item, 'image_mobile');

  useEffect(() => {
    isUp.current = true;
    return () => {
      isUp.current = false;
    };
  }, []);

  async function open() {
    const target = targetOf(item);
    if (target.pageType === 'product_by_manufacturer' && target.valueType) {
      setIsOpening(true);
      // The page opens after a failure too: it loads for itself and can say what went wrong.
      await new ShopBrandPage(root).initBrandScreenData({ _id: target.valueType, slug: target.valueType });
      if (!isUp.current) return;
    }
    getScreen({ ...target, navigation });
    onClose();
    logBannerClick();
  }

  if (url && isVideo(url))
    return <VideoUrl {...place} isPopup useCache url={url} expiredAt={item.end_date} style={styles.media} />;

  return (
    <Pressable role="link" aria-label={item.title || t('Banner')} disabled={isOpening} onPress={open}>
      <Image source={{ uri: url }} useLoader={false} style={styles.media} />
      <LoadingOverlay useBox show={isOpening} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  media: { width: dimensions.screenWidth - CustomSpacing(64), height: dimensions.screenHeight * 0.6 },
});
