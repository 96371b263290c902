import { Pressable, StyleSheet } from 'react-native';
import { Swatch, Text, VerifiedBuyerBadge } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { ProductCombination } from '@/types/product';
import { getCombinationAttributeValue } from '@/utils/variantTexts';

interface CombinationItemProps {
  combination: ProductCombination;
  onPress: () => void;
}

export function CombinationItem({ combination, onPress }: CombinationItemProps) {
  const { is_reviewed: isReviewed, is_verified_purchase: isTrustedReview } = combination;
  const { text, value: shade } = getCombinationAttributeValue(combination.attributes, {
    joiner: ' - ',
    reversedKeys: true,
    hideValues: true,
  });

  return (
    <Pressable
      role="button"
      disabled={isReviewed}
      style={[styles.row, isReviewed && styles.reviewed]}
      onPress={onPress}
    >
      {shade ? <Swatch value={shade} size={40} /> : null}
      <Text style={Layout.flex}>{text}</Text>
      {isReviewed ? (
        <Text type="textBaseSmallBold" style={styles.mark}>
          {t('REVIEWED')}
        </Text>
      ) : (
        isTrustedReview && <VerifiedBuyerBadge size={13} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    minHeight: CustomSpacing(60),
    marginHorizontal: PAGE_MARGIN,
    borderBottomWidth: 1,
    borderColor: Colors.NEUTRAL_200,
  },
  reviewed: { opacity: 0.5 },
  mark: { color: Colors.BUTTON_RED },
});
