import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { BelowFold, Image, LoadFailure, VStack } from '@/components';
import { useStores } from '@/stores/useStores';
import { CONTENT_WIDTH, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { Banner } from '@/types/banner';
import { hasDateTimePassed } from '@/utils/dateUtils';
import { isHomeRevampOn } from '@/utils/homeRevamp';
import { retryHome } from '../frame/homeLoads';
import { Shape } from '../frame/ShopScreenPlaceholder';
import { ShopHomeMenu } from '../menus/ShopHomeMenu';
import { BannerListShop, SLIDE_HEIGHT } from './BannerListShop';
import { BannerTap } from './BannerTap';
import { secondPicture } from './bannerRules';
import { EmergencyBanner } from './EmergencyBanner';
import { HomepageSecondaryBanner } from './HomepageSecondaryBanner';

const RIBBON_HEIGHT = 27;
const GAP = CustomSpacing(10);

function RibbonBannerContent({ data }: { data: Banner | null }) {
  if (!data || (data.end_date && hasDateTimePassed(data.end_date))) return null;
  return (
    <BannerTap banner={data} hitSlop={GAP / 2} style={styles.ribbon}>
      <Image
        source={{ uri: secondPicture(data) }}
        defaultSource={images.DEFAULT_RIBBON_BANNER}
        resizeMode="cover"
        style={styles.ribbonPicture}
      />
    </BannerTap>
  );
}

/** As high as both ribbons and the carousel with its dots, so that what follows stays in place. */
const BannerSkeleton = ({ isRevamped }: { isRevamped: boolean }) => (
  <VStack testID="banner-skeleton" gap={GAP} horizontal={PAGE_MARGIN}>
    <Shape height={RIBBON_HEIGHT} />
    {!isRevamped && <Shape height={RIBBON_HEIGHT} />}
    <View style={styles.aboveDots}>
      <Shape height={SLIDE_HEIGHT} />
    </View>
    {isRevamped && <Shape height={RIBBON_HEIGHT} />}
  </VStack>
);

/** The top of the home: ribbons and the carousel, and on the campaign-built home the menu and notices. */
export const BannerContentShop = observer(() => {
  const root = useStores();
  const { banners } = root.shopStore;
  const isRevamped = isHomeRevampOn();
  // A reload, which a look at the search is too, leaves them on show.
  const slides = banners.homeBannerCarouselData;
  const bottomRibbon = <RibbonBannerContent data={banners.bottomBannerData} />;

  return (
    <View>
      {slides && (
        <VStack gap={GAP}>
          <RibbonBannerContent data={banners.topBannerData} />
          {!isRevamped && bottomRibbon}
          <BannerListShop data={slides} />
          {isRevamped && bottomRibbon}
        </VStack>
      )}
      {!slides &&
        (banners.getAllBannerLoading ? (
          <BannerSkeleton isRevamped={isRevamped} />
        ) : (
          <LoadFailure onRetry={() => retryHome(root)} />
        ))}
      {isRevamped && (
        <BelowFold>
          <ShopHomeMenu />
          <EmergencyBanner />
          <HomepageSecondaryBanner />
        </BelowFold>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  aboveDots: { marginBottom: CustomSpacing(18) },
  ribbon: { marginHorizontal: PAGE_MARGIN },
  ribbonPicture: {
    width: CONTENT_WIDTH,
    height: CustomSpacing(RIBBON_HEIGHT),
    borderRadius: CustomSpacing(4),
  },
});
