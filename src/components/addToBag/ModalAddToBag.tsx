import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import type { BagItem } from '@/stores/shop/product/ProductSheets';
import { Colors, CustomSpacing, FONT_SIZE, PAGE_MARGIN } from '@/theme';
import type { Product } from '@/types/product';
import { OpenSheet } from '../BaseModal/OpenSheet';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { ProductCardRail } from '../product/ProductCardRail';
import { Spacer } from '../Spacer/Spacer';
import { Text } from '../Text/Text';
import { AddedItem } from './AddedItem';

interface ModalAddToBagProps {
  type: 'add_to_bag' | 'notify';
  bagItem?: BagItem;
  /** The suggested products. */
  data?: Product[] | null;
  onClose: () => void;
}

const TEXTS = {
  add_to_bag: { title: 'Added To Bag', suggestions: 'This product will be perfect if your pair this with:' },
  notify: { title: 'Thank You!', suggestions: 'Lengkapi koleksi cantikmu dengan produk ini' },
} as const;

/** Confirms an add or a back-in-stock alert. Open for as long as it is mounted. */
export function ModalAddToBag({ type, bagItem, data, onClose }: ModalAddToBagProps) {
  const navigation = useNavigation();
  const isAdd = type === 'add_to_bag';

  function openBag() {
    onClose();
    navigation.navigate('BagScreen');
  }

  const footer = () => (
    <>
      {isAdd && (
        <View style={styles.buttons}>
          <GlobalButton
            flex
            size="xlarge"
            label={t('Continue Shopping')}
            labelStyle={styles.label}
            onPress={onClose}
          />
          <GlobalButton
            flex
            size="xlarge"
            type="outline"
            label={t('Go To Shopping Bag')}
            labelStyle={styles.label}
            onPress={openBag}
          />
        </View>
      )}
      <Spacer bottomSafeAreaHeight />
    </>
  );

  return (
    <OpenSheet
      scrollable
      enableDynamicSizing
      topInset={CustomSpacing(16)}
      headerParams={{ title: t(TEXTS[type].title), titleStyle: styles.title }}
      footerButton={footer}
      scrollViewcontentContainerStyle={styles.content}
      onClose={onClose}
    >
      <View style={styles.inset}>
        {isAdd ? (
          bagItem && <AddedItem {...bagItem} />
        ) : (
          <Text>{t('Kami akan memberitahu ketika produk ini tersedia kembali')}</Text>
        )}
      </View>
      {data?.length ? (
        <>
          <Text type="textBaseBold" style={[styles.inset, !isAdd && styles.ruled]}>
            {t(TEXTS[type].suggestions)}
          </Text>
          <ProductCardRail products={data} isProductRecomended />
        </>
      ) : null}
    </OpenSheet>
  );
}

const styles = StyleSheet.create({
  title: { textTransform: 'capitalize' },
  content: { gap: CustomSpacing(16), paddingBottom: CustomSpacing(16) },
  inset: { marginHorizontal: PAGE_MARGIN },
  ruled: { paddingTop: CustomSpacing(16), borderTopWidth: 1, borderColor: Colors.NEUTRAL_300 },
  buttons: {
    flexDirection: 'row',
    gap: CustomSpacing(8),
    paddingHorizontal: PAGE_MARGIN,
    paddingVertical: CustomSpacing(12),
    backgroundColor: Colors.WHITE,
  },
  label: { fontSize: FONT_SIZE.regular },
});
