import { StyleSheet, View } from 'react-native';
import { GlobalButton, RatingTab, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { Product } from '@/types/product';
import { hasSeveralVariants, onlyVariant } from '@/utils/products';
import { useReviewStart } from '../common/useReviewStart';

interface AddReviewSectionProps {
  data: Product;
  rating: number;
  isReviewed?: boolean;
}

export function AddReviewSection({ data, rating, isReviewed }: AddReviewSectionProps) {
  const review = useReviewStart(data);
  const start = () =>
    review.asMember(() =>
      hasSeveralVariants(data)
        ? review.chooseVariant()
        : review.rate(onlyVariant(data), 'DetailProductScreen'),
    );
  if (!rating) return <RatingTab onAddReview={start} />;

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.grey}>
          {isReviewed
            ? 'Kamu sudah menuliskan review pada produk ini'
            : t('Puas dengan produk yang kamu beli?')}
        </Text>
        {!isReviewed && <Text type="baseBold16Label">{t('Bagikan reviewmu')}</Text>}
      </View>
      {isReviewed ? (
        <GlobalButton disabled size="medium" label="Reviewed" />
      ) : (
        <GlobalButton type="outline" size="medium" label={t('Add Review')} onPress={start} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(24),
    padding: CustomSpacing(16),
    borderBottomWidth: 1,
    borderColor: Colors.NEUTRAL_200,
  },
  texts: { flex: 1, gap: CustomSpacing(4) },
  grey: { color: Colors.CHARCOAL_400 },
});
