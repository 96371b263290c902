import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { MissingProduct } from '@/types/offlineStore';
import { BaseModal } from '../../BaseModal/BaseModal';
import type { Sheet } from '../../BaseModal/useSheet';
import { Spacer } from '../../Spacer/Spacer';
import { Text } from '../../Text/Text';
import { LineAction } from '../LineAction';
import { ProductSummary } from '../ProductSummary';

interface Props {
  sheet: Sheet;
  content: MissingProduct[];
  storeName: string;
  isLoading: boolean;
  /** The host deletes the product, then drops it from `content`. */
  onRemoveProduct: (product: MissingProduct) => void;
}

/** The cart's products that a pickup store lacks. */
export function ModalRemoveNotExistProductStore({
  sheet,
  content,
  storeName,
  isLoading,
  onRemoveProduct,
}: Props) {
  return (
    <BaseModal
      innerRef={sheet.ref}
      enableDynamicSizing
      scrollable
      disablePandown
      isLoading={isLoading}
      headerParams={{ title: t('Remove Your Product').toUpperCase(), titleStyle: styles.title }}
      onClose={sheet.close}
    >
      <View style={styles.body}>
        <Text style={styles.sentence}>
          {`${t('Maaf, produk di bawah ini tidak tersedia di')} `}
          <Text type="textBaseBold">{storeName}</Text>
          {t('. Silakan hapus dari keranjang belanja.')}
        </Text>
        {content.map((product) => (
          <View key={product.combination_id} style={styles.product}>
            <ProductSummary
              image={product.image_url}
              brandName={product.brand_name}
              name={product.product_name}
            >
              <LineAction
                icon={svgIcons.TRASH_ICON}
                label={t('Delete this product')}
                onPress={() => onRemoveProduct(product)}
              />
            </ProductSummary>
          </View>
        ))}
      </View>
      <Spacer bottomSafeAreaHeight />
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  title: { letterSpacing: 1 },
  body: { gap: CustomSpacing(12), paddingHorizontal: PAGE_MARGIN },
  sentence: { lineHeight: CustomSpacing(20) },
  product: { padding: CustomSpacing(12), borderWidth: 1, borderRadius: 8, borderColor: Colors.NEUTRAL_300 },
});
