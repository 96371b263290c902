import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { Image, SkeletonPlaceholderCustom, Text } from '@/components';
import { openProduct } from '@/components/search/openProduct';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CONTENT_WIDTH, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { BrandBanner } from '@/types/brandPage';
import { targetOf } from '@/utils/banners';
import { getScreen } from '@/utils/getScreen';
import { bannersOf } from './brandRules';
import { useOpenBrand } from './OpenBrand';

export const ShopByCollections = observer(() => {
  const navigation = useNavigation();
  const { product } = useStores().shopStore;
  const brand = useOpenBrand();
  if (brand.loadingBrandBanner) return <SkeletonPlaceholderCustom type="verticalColumnsProductList" />;
  const tiles = bannersOf(brand.brandPageBannerData, 'shop_by_collection');
  if (tiles.length === 0) return null;

  function onCollectionPress(banner: BrandBanner) {
    const { page_type, value_type: id } = banner.more_info ?? {};
    if (page_type !== 'show_product') return getScreen({ ...targetOf(banner), navigation });
    // Without an id the catalog would answer with any product.
    if (id)
      void product.getProductDetails(
        { filter: { id } },
        (found) => found && navigation.isFocused() && openProduct(navigation, found),
      );
  }

  return (
    <View style={styles.block}>
      <Text role="heading" type="ratingLabel">
        Shop by Collections
      </Text>
      <View style={styles.grid}>
        {tiles.map((tile, index) => (
          <Pressable
            key={index}
            role="link"
            aria-label={tile.title || t('Banner')}
            style={styles.tile}
            onPress={() => onCollectionPress(tile)}
          >
            <Image useCDN resizeMode="cover" source={{ uri: tile.image?.mobile }} style={styles.picture} />
            <Text type="textBaseBold" style={styles.title}>
              {tile.title}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
});

const SIDE = (CONTENT_WIDTH - PAGE_MARGIN) / 2;

const styles = StyleSheet.create({
  block: { gap: PAGE_MARGIN, padding: PAGE_MARGIN },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: PAGE_MARGIN },
  tile: { width: SIDE, gap: CustomSpacing(8) },
  picture: { width: SIDE, height: SIDE, borderRadius: CustomSpacing(8) },
  title: { textAlign: 'center' },
});
