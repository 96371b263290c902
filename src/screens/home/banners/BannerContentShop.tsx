import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { Image, VStack } from '@/components';
import { CONTENT_WIDTH, PAGE_MARGIN } from '@/components/campaign/metrics';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import type { Banner } from '@/types/banner';
import { hasDateTimePassed } from '@/utils/dateUtils';
import { isHomeRevampOn } from '@/utils/homeRevamp';
import { Shape } from '../frame/ShopScreenPlaceholder';
import { ShopHomeMenu } from '../menus/ShopHomeMenu';
import { BannerListShop } from './BannerListShop';
import { BannerTap } from './BannerTap';
import { secondPicture } from './bannerRules';
import { EmergencyBanner } from './EmergencyBanner';
import { HomepageSecondaryBanner } from './HomepageSecondaryBanner';

function RibbonBannerContent({ data }: { data: Banner | null }) {
  if (!data || (data.end_date && hasDateTimePassed(data.end_date))) return null;
  return (
    <BannerTap banner={data} style={styles.ribbon}>
      <Image
        source={{ uri: secondPicture(data) }}
        defaultSource={images.DEFAULT_RIBBON_BANNER}
        resizeMode="cover"
        style={styles.ribbonPicture}
      />
    </BannerTap>
  );
}

/** The top of the home: ribbons, the carousel and the notices. */
export const BannerContentShop = observer(() => {
  const { banners } = useStores().shopStore;
  const isRevamped = isHomeRevampOn();
  const slides = banners.getAllBannerLoading ? null : banners.homeBannerCarouselData;
  const hasFailed = !banners.getAllBannerLoading && Boolean(banners.getAllBannerError);
  const bottomRibbon = <RibbonBannerContent data={banners.bottomBannerData} />;

  return (
    <View>
      {slides && (
        <VStack gap={CustomSpacing(10)}>
          <RibbonBannerContent data={banners.topBannerData} />
          {!isRevamped && bottomRibbon}
          <BannerListShop data={slides} />
          {isRevamped && bottomRibbon}
        </VStack>
      )}
      {!slides && !hasFailed && (
        <VStack testID="banner-skeleton" gap={CustomSpacing(8)} horizontal={PAGE_MARGIN}>
          <Shape height={25} />
          <Shape height={239} />
        </VStack>
      )}
      {isRevamped && <ShopHomeMenu />}
      <EmergencyBanner />
      {isRevamped && <HomepageSecondaryBanner />}
    </View>
  );
});

const styles = StyleSheet.create({
  ribbon: { marginHorizontal: PAGE_MARGIN },
  ribbonPicture: { width: CONTENT_WIDTH, height: CustomSpacing(27), borderRadius: CustomSpacing(4) },
});
