import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { Text } from '../Text/Text';
import { Badge } from './Badge';

export const PreorderBadge = () => (
  <Badge
    label="PRE-ORDER"
    type="textDecorativeBold"
    style={styles.preorder}
    labelStyle={[styles.label, styles.preorderLabel]}
  />
);

export const BundleBadge = () => (
  <Badge
    label={t('bundle')}
    type="textDecorativeBold"
    style={styles.bundle}
    labelStyle={[styles.label, styles.bundleLabel]}
  />
);

export const BeautyTroviaBadge = () => (
  <LinearGradient colors={['#F9789F', '#FEC1D3', '#FFF98B']} locations={[0, 0.7, 1]} style={styles.trovia}>
    <Text type="textBaseBold" style={styles.troviaLabel}>
      Beauty Trovia
    </Text>
  </LinearGradient>
);

const styles = StyleSheet.create({
  label: { fontSize: FONT_SIZE.xs, lineHeight: CustomSpacing(15) },
  preorder: { backgroundColor: Colors.FLAMINGO },
  preorderLabel: { color: Colors.WHITE },
  bundle: {
    marginTop: CustomSpacing(8),
    paddingHorizontal: CustomSpacing(16),
    backgroundColor: Colors.FLAMINGO_100,
  },
  bundleLabel: { letterSpacing: 1, textTransform: 'uppercase' },
  trovia: {
    alignSelf: 'baseline',
    borderRadius: 100,
    paddingVertical: CustomSpacing(2),
    paddingHorizontal: CustomSpacing(8),
  },
  troviaLabel: { fontSize: FONT_SIZE.fontSize9, lineHeight: CustomSpacing(10.8) },
});
