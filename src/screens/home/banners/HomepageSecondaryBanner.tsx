import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Carousel, HtmlText, Image, Text } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CONTENT_WIDTH, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { Banner } from '@/types/banner';
import { pictureOfType } from '@/utils/banners';
import { BLOCK_GAP } from '../metrics';
import { BannerTap } from './BannerTap';

const renderSlide = ({ item }: { item: Banner }) => (
  <BannerTap banner={item} rule="unlogged" style={styles.page}>
    <Image source={{ uri: pictureOfType(item, 'mobile_web') }} resizeMode="stretch" style={styles.picture} />
  </BannerTap>
);

export const HomepageSecondaryBanner = observer(() => {
  const { titleData, bannerData } = useStores().shopStore.banners.secondaryBannerData;
  if (!bannerData?.length) return null;

  return (
    <View>
      <View role="heading" style={styles.heading}>
        {titleData ? (
          <HtmlText html={titleData.rich_text} contentWidth={CONTENT_WIDTH} />
        ) : (
          <>
            <Text type="textBaseBold">{t('TITLE_SECONDARY_BANNER')}</Text>
            <Text type="textBaseSmall">{t('SUB_SECONDARY_BANNER')}</Text>
          </>
        )}
      </View>
      <Carousel data={bannerData} maxData={6} autoScrollDelay={1500} renderItem={renderSlide} />
    </View>
  );
});

const styles = StyleSheet.create({
  heading: { margin: PAGE_MARGIN, marginTop: BLOCK_GAP },
  page: { paddingHorizontal: PAGE_MARGIN },
  picture: { width: CONTENT_WIDTH, height: CONTENT_WIDTH / 4, borderRadius: CustomSpacing(8) },
});
