import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, CustomSpacing } from '@/theme';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

interface PointsProps {
  children: ReactNode;
  /** Puts the coin before the number. */
  coinFirst?: boolean;
  coinSize?: number;
  style?: StyleProp<TextStyle>;
}

/** A number of points beside their coin. */
export const Points = ({ children, coinFirst, coinSize = 16, style }: PointsProps) => (
  <View style={[styles.row, coinFirst && styles.reversed]}>
    <Text type="textBaseBold" style={[styles.number, style]}>
      {children}
    </Text>
    <Icon xml={svgIcons.TAVRINE_POINT_ICON} width={coinSize} height={coinSize} />
  </View>
);

export const EarnMore = ({ points }: { points: number }) => (
  <View style={[styles.row, styles.earn]}>
    <Points coinSize={14} style={styles.earnText}>{`Earn ${points}`}</Points>
    <Text type="textBaseBold" style={styles.earnText}>
      more
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(4) },
  reversed: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
  number: { color: Colors.FLAMINGO_600 },
  earn: {
    justifyContent: 'center',
    height: CustomSpacing(32),
    borderRadius: 4,
    backgroundColor: Colors.FLAMINGO_100,
  },
  earnText: { color: Colors.FLAMINGO_700, fontSize: CustomSpacing(12) },
});
