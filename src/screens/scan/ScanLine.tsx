import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Colors, CustomSpacing, dimensions } from '@/theme';

export const ScanLine = () => (
  <Animated.View style={[styles.line, motion.sweep]}>
    <LinearGradient colors={[`${Colors.WHITE}00`, Colors.ELECTRIC_GREEN]} style={StyleSheet.absoluteFill} />
  </Animated.View>
);

const styles = StyleSheet.create({
  line: { position: 'absolute', top: 0, left: 0, right: 0, height: CustomSpacing(17), pointerEvents: 'none' },
});

const motion = css.create({
  sweep: {
    animationName: {
      from: { transform: [{ translateY: 0 }] },
      to: { transform: [{ translateY: dimensions.screenWidth - CustomSpacing(48) }] },
    },
    animationDuration: 3000,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  },
});
