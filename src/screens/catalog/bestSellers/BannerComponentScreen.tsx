import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, IconButton, ImageUriRealSize, OpenSheet, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, touchSlop } from '@/theme';
import type { BannerPopup, SectionBanner } from '@/types/campaign';
import type { Product } from '@/types/product';
import { formatPriceCurrency } from '@/utils/price';
import { textLengthFormater } from '@/utils/text';
import { bottomSpace } from '../lists/metrics';

interface Actions {
  close: () => void;
  handleAddToCard: (product: Product) => void;
}

type PopupProduct = NonNullable<BannerPopup['products']>[number];

function ProductPanel({
  product: { id, brand_name, name, data },
  close,
  handleAddToCard,
}: Actions & { product: PopupProduct }) {
  const navigation = useNavigation();
  const price = data?.default_combination?.price ?? 0;
  const salePrice = data?.default_combination?.price_after_discount || price;

  function addToBag() {
    if (data) handleAddToCard(data);
    close();
  }

  function openProduct() {
    close();
    navigation.navigate('ProductDetailScreen', {
      title: data?.name || 'Product',
      slug: data?.slug || String(id),
    });
  }

  return (
    <View style={[styles.panel, { paddingBottom: bottomSpace() }]}>
      <Text type="textBaseBold">{textLengthFormater(brand_name?.toUpperCase(), 30)}</Text>
      <Text>{textLengthFormater(name, 45)}</Text>
      <Text type="ratingLabel" style={styles.price}>
        {formatPriceCurrency(salePrice)}
        {price > salePrice && (
          <>
            {' '}
            <Text style={styles.struck}>{formatPriceCurrency(price)}</Text>
          </>
        )}
      </Text>
      <GlobalButton size="xlarge" label={t('ADD TO BAG')} onPress={addToBag} />
      <Pressable role="link" hitSlop={touchSlop(44, 33)} style={styles.link} onPress={openProduct}>
        <Text type="textBaseBold" style={styles.linkLabel}>
          {t('Read more in product detail')}
        </Text>
      </Pressable>
    </View>
  );
}

/** A banner's pop-up: its picture and the product that it offers. It is open while it is mounted. */
export function BannerComponentScreen({ data, ...actions }: Actions & { data: SectionBanner }) {
  const popup = data.more_info?.popup?.single;
  const product = popup?.products?.[0];

  return (
    <OpenSheet
      enableDynamicSizing
      scrollable
      disablePandown
      handleComponent={null}
      backgroundStyle={styles.bare}
      onClose={actions.close}
    >
      <View style={styles.content}>
        <ImageUriRealSize
          useCdn
          useDefaultSize
          source={{ uri: popup?.data?.image?.mobile }}
          style={styles.picture}
        />
        {product && <ProductPanel product={product} {...actions} />}
        <View style={styles.close}>
          <IconButton
            iconSource={svgIcons.CLOSE_ICON}
            accessibilityLabel={t('Close')}
            onPress={actions.close}
          />
        </View>
      </View>
    </OpenSheet>
  );
}

const RADIUS = CustomSpacing(16);

const styles = StyleSheet.create({
  bare: { backgroundColor: 'transparent' },
  content: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS, overflow: 'hidden' },
  picture: { height: CustomSpacing(300) },
  close: { position: 'absolute', top: CustomSpacing(16), right: CustomSpacing(16) },
  panel: { gap: CustomSpacing(4), padding: CustomSpacing(16), backgroundColor: Colors.WHITE },
  price: { marginBottom: CustomSpacing(12) },
  struck: { color: Colors.CHARCOAL_400, textDecorationLine: 'line-through' },
  link: { alignSelf: 'center', padding: CustomSpacing(8) },
  linkLabel: { color: Colors.BUTTON_RED },
});
