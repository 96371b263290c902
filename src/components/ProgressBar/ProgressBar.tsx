import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import { Text } from '../Text/Text';

interface ProgressBarProps {
  totalStep?: number;
  currentStep?: number;
  /** The word between the two numbers, shown as given. */
  customLabel?: string;
  baseColor?: string;
  progressColor?: string;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  barStyle?: StyleProp<ViewStyle>;
  /** How far the content under the bar is scrolled; above zero the bar casts a shadow. */
  scrollY?: number;
}

export function ProgressBar({
  totalStep = 3,
  currentStep = 1,
  customLabel = 'of',
  baseColor = Colors.WHITE,
  progressColor = Colors.PINK_VANILLA_ICE,
  style,
  labelStyle,
  barStyle,
  scrollY = 0,
}: ProgressBarProps) {
  const label = `${currentStep} ${customLabel} ${totalStep}`;
  const percent = Math.min(100, (100 / totalStep) * currentStep);

  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={totalStep}
      aria-valuenow={currentStep}
      style={styles.layer}
    >
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.shadow, scrollY > 0 ? motion.shown : motion.hidden]}
      />
      <View style={[styles.row, style]}>
        <Text type="textBaseSmallBold" style={[styles.label, labelStyle]}>
          {label}
        </Text>
        <View style={[styles.bar, styles.track, barStyle, { backgroundColor: baseColor }]}>
          <View style={[styles.bar, barStyle, { width: `${percent}%`, backgroundColor: progressColor }]} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: 3 },
  shadow: { boxShadow: `0 2px 4px ${Colors.BLACK}` },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: CustomSpacing(6),
    paddingHorizontal: PAGE_MARGIN,
    backgroundColor: Colors.PINK_PIGGY,
  },
  label: { color: Colors.FLAMINGO_700 },
  track: { flex: 1 },
  bar: { height: CustomSpacing(8), borderRadius: CustomSpacing(4) },
});

const motion = css.create({
  shown: { opacity: 0.25, transitionProperty: 'opacity', transitionDuration: 500 },
  hidden: {
    opacity: 0,
    transitionProperty: 'opacity',
    transitionDuration: 200,
    transitionTimingFunction: 'linear',
  },
});
