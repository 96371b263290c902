import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { CampaignPlayer, Carousel, Image, ProductCardRail } from '@/components';
import { TILE } from '@/components/campaign/products/tiles';
import { t } from '@/i18n';
import { CONTENT_WIDTH, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { SectionBanner } from '@/types/campaign';
import type { Product } from '@/types/product';
import { getScreen } from '@/utils/getScreen';
import { appLinkOf } from '../lists/bannerTargets';
import { type SectionProps, slideProducts } from './sectionRules';

function NewArrivalSlidingBanner({ data, productData }: { data: SectionBanner; productData: Product[] }) {
  const navigation = useNavigation();

  const renderItem = ({ item: { type, url } }: { item: { type: string; url: string } }) => (
    <View style={styles.page}>
      {type === 'video' ? (
        <CampaignPlayer videoId={url.split('=')[1]} />
      ) : (
        <Pressable
          role="link"
          aria-label={data.title || t('Banner')}
          onPress={() => getScreen({ ...appLinkOf(data), navigation })}
        >
          <Image useCDN resizeMode="cover" source={{ uri: url }} style={styles.picture} />
        </Pressable>
      )}
    </View>
  );

  return (
    <View style={styles.block}>
      <Carousel
        noAutoScroll
        isPinkDotStyle
        pinkDotSize={6}
        data={data.more_info?.images?.mobile ?? []}
        renderItem={renderItem}
      />
      <ProductCardRail {...TILE} products={productData} />
    </View>
  );
}

export const NewArrivalProductSliding = ({ item, section }: SectionProps) =>
  item.banner?.map((banner, index) => (
    <NewArrivalSlidingBanner key={index} data={banner} productData={slideProducts(section, banner)} />
  ));

const styles = StyleSheet.create({
  block: { gap: CustomSpacing(8), paddingBottom: PAGE_MARGIN },
  page: { paddingHorizontal: PAGE_MARGIN },
  picture: { width: CONTENT_WIDTH, height: (CONTENT_WIDTH * 9) / 16, borderRadius: CustomSpacing(4) },
});
