import { StyleSheet, View } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { Text } from '../../Text/Text';
import { codabar } from './codabar';
import { paymentStyles } from './paymentStyles';

const MODULE_WIDTH = 2;

/** The code that the cashier of a convenience store types or scans. */
export function PaymentCode({ label, code = '' }: { label: string; code?: string }) {
  const bars = codabar(code);
  const modules = Math.max(0, ...bars.map(({ x, width }) => x + width));
  return (
    <View style={paymentStyles.centredLines}>
      <Text type="textBaseBold">{label}</Text>
      <Text selectable type="textBaseBold" style={styles.code}>
        {code}
      </Text>
      {bars.length > 0 && (
        <View style={[styles.barcode, { width: modules * MODULE_WIDTH }]}>
          <Svg width="100%" height="100%" viewBox={`0 0 ${modules} 1`} preserveAspectRatio="none">
            {bars.map(({ x, width }) => (
              <Rect key={x} x={x} width={width} height={1} fill={Colors.BLACK} />
            ))}
          </Svg>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  code: { fontSize: FONT_SIZE.fontSize18, letterSpacing: CustomSpacing(3) },
  barcode: { maxWidth: '100%', height: CustomSpacing(28), backgroundColor: Colors.WHITE },
});
