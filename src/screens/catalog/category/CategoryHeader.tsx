import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Block,
  Divider,
  ImageUriRealSize,
  InOrder,
  ProductCardRail,
  RailHeading,
  SpecialVoucher,
} from '@/components';
import { BANNER_RATIOS } from '@/components/campaign/metrics';
import type { CategoryPage } from '@/stores/shop/lists/CategoryPage';
import { CustomSpacing } from '@/theme';
import type { Product } from '@/types/product';

interface CategoryHeaderProps {
  isBannerKnown: boolean;
  banner?: string;
  areGroupsKnown: boolean;
  groups: { title?: string; product: Product[] }[];
  areVouchersKnown: boolean;
  /** Once its vouchers are those of the category on show. */
  category?: CategoryPage;
}

const CategoryVouchers = observer(({ category }: { category: CategoryPage }) => {
  const vouchers = category.getListVoucherByCategoryResponse;
  if (!vouchers?.length) return null;
  return (
    <>
      <SpecialVoucher data={vouchers} />
      <Divider size={8} />
    </>
  );
});

export const CategoryHeader = memo(({ banner, groups, category, ...known }: CategoryHeaderProps) => (
  <InOrder>
    <Block isKnown={known.isBannerKnown}>
      {banner ? (
        <ImageUriRealSize useCdn expectedRatio={BANNER_RATIOS.category} source={{ uri: banner }} />
      ) : null}
    </Block>
    <Block isKnown={known.areGroupsKnown}>
      {groups.map(({ title = '', product }, index) => (
        <View key={index} style={styles.group}>
          <RailHeading title={title} />
          <ProductCardRail products={product} />
        </View>
      ))}
    </Block>
    <Block isKnown={known.areVouchersKnown}>{category && <CategoryVouchers category={category} />}</Block>
  </InOrder>
));

const styles = StyleSheet.create({
  group: { gap: CustomSpacing(8), paddingTop: CustomSpacing(16) },
});
