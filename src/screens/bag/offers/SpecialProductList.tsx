import { useNavigation } from '@react-navigation/native';
import { FlatList, StyleSheet } from 'react-native';
import { ProductCard } from '@/components';
import { addReporter, bagItemOf } from '@/components/addToBag/addProduct';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import type { StackNavigation } from '@/types/navigation';
import type { SpecialPriceProduct } from '@/types/offers';
import { generateApplicableReason } from '@/utils/offerCondition';
import { SectionTitle } from './SectionTitle';

export function SpecialProductList({ data }: { data: SpecialPriceProduct[] }) {
  const stores = useStores();
  const navigation = useNavigation<StackNavigation>();
  const { bag, bagSelection, productSheets } = stores.shopStore;
  if (data.length === 0) return null;

  function add(offer: SpecialPriceProduct) {
    const { id, default_combination, special_price_voucher_id } = offer;
    if (bagSelection.changingVariant === default_combination?._id) return;
    bagSelection.setBagLoadingIndex(default_combination?._id);
    const report = addReporter({ stores, navigation }, offer);
    void bag.updateCartData({
      data: {
        action: 'add',
        from_product_detail: false,
        id: bag.getCartResponse?._id,
        product: {
          combination_id: default_combination?._id,
          id,
          quantity: 1,
          is_special_price: true,
          special_price_voucher_id,
        },
      },
      refetchCart: true,
      callback() {
        report();
        if (!navigation.isFocused()) return;
        productSheets.show({ receipt: { type: 'add_to_bag', navigation, bagItem: bagItemOf(offer) } });
      },
    });
  }

  function renderOffer({ item }: { item: SpecialPriceProduct }) {
    const available = item.is_special_price_applicable ?? false;
    const rule = !available && item.reason ? generateApplicableReason(item.reason) : '';
    return (
      <ProductCard
        data={item}
        isReview={false}
        showPrice
        isFromSpecialPriceProduct
        specialPriceProductDetail={{ available, rule, onAddToBag: () => add(item) }}
      />
    );
  }

  return (
    <>
      <SectionTitle title={t('Buy With Special Price')} />
      <FlatList
        horizontal
        keyboardShouldPersistTaps="handled"
        testID="special-prices"
        showsHorizontalScrollIndicator={false}
        data={data}
        keyExtractor={(offer) => `${offer.special_price_voucher_id}-${offer.id}`}
        renderItem={renderOffer}
        contentContainerStyle={styles.tiles}
      />
    </>
  );
}

const styles = StyleSheet.create({
  tiles: { paddingHorizontal: CustomSpacing(9) },
});
