import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider, ImageUriRealSize, ProductCardRail, RailHeading, SpecialVoucher } from '@/components';
import { BANNER_RATIOS } from '@/components/campaign/metrics';
import type { CategoryPage } from '@/stores/shop/lists/CategoryPage';
import { CustomSpacing } from '@/theme';
import type { Product } from '@/types/product';

interface CategoryHeaderProps {
  banner?: string;
  groups: { title?: string; product: Product[] }[];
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

export const CategoryHeader = memo(({ banner, groups, category }: CategoryHeaderProps) => (
  <>
    {banner ? (
      <ImageUriRealSize useCdn expectedRatio={BANNER_RATIOS.category} source={{ uri: banner }} />
    ) : null}
    {groups.map(({ title = '', product }, index) => (
      <View key={index} style={styles.group}>
        <RailHeading title={title} />
        <ProductCardRail products={product} />
      </View>
    ))}
    {category && <CategoryVouchers category={category} />}
  </>
));

const styles = StyleSheet.create({
  group: { gap: CustomSpacing(8), paddingTop: CustomSpacing(16) },
});
