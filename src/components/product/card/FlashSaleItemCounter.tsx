import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import type { FlashSaleStatus } from '@/utils/flashSaleStatus';
import { Text } from '../../Text/Text';

interface FlashSaleItemCounterProps {
  totalQuota?: number;
  soldQuota?: number;
  isOutOfStock?: boolean;
  status?: FlashSaleStatus;
  isFromCarousel?: boolean;
  /** The product's `is_flashsale`. */
  isFlashSale?: boolean;
}

const STATES = {
  soldOut: { text: 'Stok Habis', pill: Colors.CHARCOAL_300 },
  normalPrice: { text: 'Tersedia harga normal', pill: 'transparent' },
  untouched: { text: 'Masih tersedia', pill: Colors.GREEN_DARKER },
  left: { text: 'Tersisa %s', pill: Colors.FLAMINGO_200 },
  few: { text: 'Segera Habis', pill: Colors.FLAMINGO_400 },
} as const;

const FEW = 5;
// The bar holds its text, so it is never drawn shorter than that needs.
const SHORTEST_BAR = 60;

function stateOf({ totalQuota, isOutOfStock, status, isFlashSale }: FlashSaleItemCounterProps, left: number) {
  if (isOutOfStock) return 'soldOut';
  if (status === 'end' || left <= 0) return 'normalPrice';
  if (left === totalQuota) return isFlashSale === false ? 'normalPrice' : 'untouched';
  return left > FEW ? 'left' : 'few';
}

export function FlashSaleItemCounter(props: FlashSaleItemCounterProps) {
  const { totalQuota = 0, soldQuota = 0, status, isFromCarousel } = props;
  if (status === 'coming_soon') return null;

  const left = totalQuota - soldQuota;
  const state = stateOf(props, left);
  const percent = Math.min(100, (left / totalQuota) * 100);
  const text = (
    <Text
      type="textBaseSmallBold"
      numberOfLines={1}
      style={[styles.text, isFromCarousel && styles.narrow, state === 'normalPrice' && styles.red]}
    >
      {t(STATES[state].text).replace('%s', String(left))}
    </Text>
  );

  return (
    <View style={[styles.pill, { backgroundColor: STATES[state].pill }]}>
      {state === 'few' && <View style={[styles.redBar, { width: `${percent}%` }]} />}
      {state === 'left' ? (
        <LinearGradient
          colors={[Colors.FLAMINGO_600, Colors.FLAMINGO_400]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[styles.pill, styles.bar, { minWidth: `${Math.max(SHORTEST_BAR, percent)}%` }]}
        >
          {text}
        </LinearGradient>
      ) : (
        text
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: CustomSpacing(16),
    justifyContent: 'center',
    borderRadius: CustomSpacing(8),
    overflow: 'hidden',
  },
  bar: { alignSelf: 'flex-start', maxWidth: '100%', paddingHorizontal: CustomSpacing(6) },
  redBar: { position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: Colors.BUTTON_RED },
  text: { fontSize: FONT_SIZE.xs, color: Colors.WHITE, textAlign: 'center' },
  narrow: { fontSize: FONT_SIZE.fontSize9 },
  red: { color: Colors.BUTTON_RED },
});
