import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors, CustomSpacing, Layout } from '@/theme';

interface BeautyProfileProgressBarProps {
  totalStep?: number;
  currentStep?: number;
  progressColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Both the track and the fill. */
  barStyle?: StyleProp<ViewStyle>;
}

export function BeautyProfileProgressBar({
  totalStep = 3,
  currentStep = 1,
  progressColor = Colors.PINK_VANILLA_ICE,
  style,
  barStyle,
}: BeautyProfileProgressBarProps) {
  const step = Math.min(currentStep, totalStep);
  return (
    <View
      role="progressbar"
      aria-label={`${step}/${totalStep}`}
      aria-valuemin={0}
      aria-valuemax={totalStep}
      aria-valuenow={step}
      style={[Layout.flexRow, style]}
    >
      <View style={[styles.bar, styles.track, barStyle]}>
        <View
          style={[
            styles.bar,
            { width: `${(100 / totalStep) * step}%`, backgroundColor: progressColor },
            barStyle,
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: CustomSpacing(12), borderRadius: CustomSpacing(6) },
  track: { width: '100%', backgroundColor: Colors.WHITE_100 },
});
