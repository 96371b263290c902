import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalButton, Image, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import type { OrderPackItem, OrderProduct } from '@/types/orderProduct';

type Line = OrderProduct | OrderPackItem;

const quantityText = (quantity = 1) =>
  t(quantity > 1 ? '%s Pcs' : '%s Pc')
    .replace('%s', String(quantity))
    .toLowerCase();

export const LineSummary = ({
  line,
  picture,
  variant,
  children,
}: PropsWithChildren<{ line: Line; picture?: string; variant?: string }>) => (
  <View style={styles.summary}>
    <Image source={{ uri: picture }} useCDN style={styles.picture} />
    <View style={styles.texts}>
      <Text style={orderStyles.brand}>{line.brand?.name}</Text>
      <Text style={orderStyles.paragraph}>{line.name}</Text>
      <Text type="timeLabel">{[variant, quantityText(line.quantity)].filter(Boolean).join(' • ')}</Text>
      {children}
    </View>
  </View>
);

/** Nothing, for a product that cannot be reviewed or already is. */
export function ReviewButton({ id, line, size }: { id: number; line: Line; size?: 'medium' }) {
  const navigation = useNavigation();
  const { reviewStore } = useStores();
  const { combination, combinations } = line;
  if (!line.is_active_in_review || line.is_reviewed) return null;

  function reviewProduct() {
    if (combinations && combinations.length > 1) return navigation.navigate('CombinationScreen', { id });
    reviewStore.startReview({ id, combination, attributes: combination });
    navigation.navigate('GiveRatingScreen', { id });
  }

  return (
    <GlobalButton
      size={size}
      label={t('Review').toUpperCase()}
      aria-label={`${t('Review')} ${line.name}`}
      isCapitalize={false}
      labelStyle={orderStyles.caption}
      onPress={reviewProduct}
    />
  );
}

const styles = StyleSheet.create({
  summary: { flexDirection: 'row', gap: CustomSpacing(12) },
  picture: { width: CustomSpacing(56), height: CustomSpacing(56) },
  texts: { flex: 1, gap: CustomSpacing(2) },
});
