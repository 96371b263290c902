import { StyleSheet, View } from 'react-native';
import { ProductCardRail, Text } from '@/components';
import { inListedOrder } from '@/stores/shop/campaigns/groups';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { SectionProps } from './sectionRules';

export function NewArrivalProductRail({ item, section }: SectionProps) {
  const loaded = section.find(({ title }) => title === item.title)?.products ?? [];
  return (
    <View style={styles.block}>
      {item.title_section_display ? (
        <Text role="heading" type="ratingLabel" style={styles.heading}>
          {item.title_section_display}
        </Text>
      ) : null}
      <ProductCardRail products={inListedOrder(loaded, item.product)} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: CustomSpacing(8), paddingVertical: PAGE_MARGIN },
  heading: { paddingHorizontal: PAGE_MARGIN, textTransform: 'capitalize' },
});
