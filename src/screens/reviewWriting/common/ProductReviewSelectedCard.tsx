import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { Image, Text } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';
import type { Product } from '@/types/product';
import { coverOf } from '@/utils/products';
import { ReviewerMark } from './ReviewerMark';

interface ProductReviewSelectedCardProps {
  product: Product;
  attributes: string;
  type?: 'combination';
  isVerifiedPurchase?: boolean;
  /** Without it the product cannot be changed, as in an edit. */
  onChangeProduct?: () => void;
}

export const ProductReviewSelectedCard = observer(
  ({ product, attributes, type, isVerifiedPurchase, onChangeProduct }: ProductReviewSelectedCardProps) => {
    const isExpert = useStores().profileStore.own.getProfileResponse?.is_expert_reviewer;

    return (
      <View style={[styles.card, type === 'combination' && styles.neutral]}>
        <Image source={{ uri: coverOf(product.images)?.url }} style={styles.image} />
        <View style={styles.texts}>
          <Text type="brandLabel">{product.brand?.name?.toUpperCase()}</Text>
          <Text numberOfLines={2}>{product.name}</Text>
          {attributes ? <Text type="timeLabel">{attributes}</Text> : null}
          {onChangeProduct && (
            <Pressable role="button" hitSlop={12} style={styles.pill} onPress={onChangeProduct}>
              <Text type="textBaseSmall">{t('CHANGE_PRODUCT')}</Text>
            </Pressable>
          )}
        </View>
        <ReviewerMark isExpert={isExpert} isBuyer={isVerifiedPurchase} />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: CustomSpacing(12),
    padding: CustomSpacing(12),
    borderWidth: 1,
    borderRadius: CustomSpacing(8),
    borderColor: Colors.PINK_PIGGY,
    backgroundColor: Colors.WHITE,
  },
  neutral: { borderColor: Colors.NEUTRAL_300 },
  image: { width: CustomSpacing(74), height: CustomSpacing(74) },
  texts: { flex: 1, alignItems: 'flex-start', gap: CustomSpacing(4) },
  pill: {
    marginTop: CustomSpacing(4),
    paddingHorizontal: CustomSpacing(12),
    paddingVertical: CustomSpacing(4),
    borderWidth: 1,
    borderRadius: CustomSpacing(16),
    borderColor: Colors.BLACK_NEUTRAL_900,
  },
});
