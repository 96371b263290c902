import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider, ImageUriRealSize, ProductCardRail, RailHeading, SpecialVoucher } from '@/components';
import { BANNER_RATIOS } from '@/components/campaign/metrics';
import { CustomSpacing } from '@/theme';
import type { Voucher } from '@/types/offers';
import type { Product } from '@/types/product';

interface CategoryHeaderProps {
  banner?: string;
  groups: { title?: string; product: Product[] }[];
  vouchers: Voucher[];
}

export const CategoryHeader = memo(({ banner, groups, vouchers }: CategoryHeaderProps) => (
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
    {vouchers.length > 0 && (
      <>
        <SpecialVoucher data={vouchers} />
        <Divider size={8} />
      </>
    )}
  </>
));

const styles = StyleSheet.create({
  group: { gap: CustomSpacing(8), paddingTop: CustomSpacing(16) },
});
