import { createContext, use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { gradientStyle } from '@/platform/gradientStyle';
import { Colors } from '@/theme';
import { BelowFold } from '../BelowFold/BelowFold';

const HIGHLIGHT = `linear-gradient(90deg, ${Colors.WHITE}00, ${Colors.WHITE}99, ${Colors.WHITE}00)`;

const IsInGroup = createContext(false);

/** Not in the first frame: it costs more than all the rest of a skeleton, and a picture may be there by the next. */
const Highlight = () => (
  <BelowFold>
    <Animated.View style={[StyleSheet.absoluteFill, styles.highlight, motion.sweep]} />
  </BelowFold>
);

/** A grey shape with a highlight sweeping across it. */
export function Shimmer({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View aria-hidden testID="skeleton" style={[styles.shape, style]}>
      {!use(IsInGroup) && <Highlight />}
    </View>
  );
}

/** A skeleton on a white page. One highlight sweeps across all its shapes, in place of an animation for each. */
export function ShimmerGroup({ style, children, ...props }: ViewProps) {
  return (
    <View {...props} style={[styles.group, style]}>
      <IsInGroup value>{children}</IsInGroup>
      <Highlight />
    </View>
  );
}

const styles = StyleSheet.create({
  shape: { overflow: 'hidden', pointerEvents: 'none', backgroundColor: Colors.BRIGHT_GRAY },
  group: { overflow: 'hidden', pointerEvents: 'none' },
  highlight: gradientStyle(HIGHLIGHT),
});

const motion = css.create({
  sweep: {
    animationName: {
      from: { transform: [{ translateX: '-100%' }] },
      to: { transform: [{ translateX: '100%' }] },
    },
    animationDuration: 1200,
    animationIterationCount: 'infinite',
  },
});
