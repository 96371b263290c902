import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Colors, Layout } from '@/theme';

const HIGHLIGHT = [`${Colors.WHITE}00`, `${Colors.WHITE}99`, `${Colors.WHITE}00`] as const;

/** A grey shape with a highlight sweeping across it. */
export function Shimmer({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View aria-hidden testID="skeleton" style={[styles.shape, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, motion.sweep]}>
        <LinearGradient colors={HIGHLIGHT} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={Layout.flex} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  shape: { overflow: 'hidden', pointerEvents: 'none', backgroundColor: Colors.BRIGHT_GRAY },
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
