import { type ImageStyle, Pressable, StyleSheet, View } from 'react-native';
import { Carousel, Divider, Image, ProductCard, ProductCardRail } from '@/components';
import { t } from '@/i18n';
import { CONTENT_WIDTH, CustomSpacing, dimensions, PAGE_MARGIN } from '@/theme';
import type { SectionBanner } from '@/types/campaign';
import type { Product } from '@/types/product';
import { BEST_SELLER_TILE } from './bannerRules';

interface BannersProps {
  bannerData: SectionBanner[];
  onPress: (banner: SectionBanner) => void;
}

interface BannerProps extends Pick<BannersProps, 'onPress'> {
  banner: SectionBanner;
  style: ImageStyle;
  resizeMode: 'contain' | 'cover';
}

const Banner = ({ banner, onPress, ...picture }: BannerProps) => (
  <Pressable role="button" aria-label={banner.title || t('Banner')} onPress={() => onPress(banner)}>
    <Image {...picture} priority="high" source={{ uri: banner.image?.mobile }} />
  </Pressable>
);

export const BannerHero = ({ bannerData: [banner], divider, onPress }: BannersProps & { divider: boolean }) =>
  banner && (
    <>
      {divider && <Divider size={8} />}
      <View style={styles.hero}>
        <Banner banner={banner} resizeMode="contain" style={styles.heroPicture} onPress={onPress} />
      </View>
    </>
  );

export const CurationCarousel = ({ bannerData, onPress }: BannersProps) => (
  <View style={styles.curation}>
    <Carousel
      noAutoScroll
      data={bannerData}
      renderItem={({ item }) => (
        <Banner banner={item} resizeMode="cover" style={styles.slide} onPress={onPress} />
      )}
    />
  </View>
);

export const ProductArticleBanner = ({
  productData,
  horizontal,
}: {
  productData: Product[];
  horizontal: boolean;
}) => (
  <View style={[styles.products, !horizontal && styles.column]}>
    {horizontal ? (
      <ProductCardRail {...BEST_SELLER_TILE} products={productData} />
    ) : (
      productData.map((product) => (
        <ProductCard {...BEST_SELLER_TILE} key={product.id} showPrice isReview={false} data={product} />
      ))
    )}
  </View>
);

const styles = StyleSheet.create({
  hero: { paddingTop: PAGE_MARGIN, paddingHorizontal: PAGE_MARGIN },
  heroPicture: { width: CONTENT_WIDTH, height: CustomSpacing(73) },
  curation: { paddingTop: PAGE_MARGIN },
  slide: { width: dimensions.screenWidth, height: CustomSpacing(239) },
  products: { paddingVertical: PAGE_MARGIN },
  column: { alignItems: 'center' },
});
