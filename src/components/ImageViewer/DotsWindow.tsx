import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Colors, CustomSpacing, dimensions } from '@/theme';

const MOST_DOTS = 8;

/** At most eight dots. When the current page leaves them, they blink and move on. */
export function DotsWindow({ count, index }: { count: number; index: number }) {
  const [start, setStart] = useState(0);
  if (index < start || index >= start + MOST_DOTS) setStart(Math.max(0, index - 3));

  return (
    <Animated.View key={start} style={[styles.row, motion.blink]}>
      {[...Array(count).keys()].slice(start, start + MOST_DOTS).map((page) => (
        <View key={page} style={[styles.dot, page === index && styles.current]} />
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: dimensions.screenHeight / 5,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: CustomSpacing(8),
    pointerEvents: 'none',
  },
  dot: {
    width: CustomSpacing(10),
    height: CustomSpacing(10),
    borderRadius: 20,
    backgroundColor: Colors.NEUTRAL_300,
  },
  current: { backgroundColor: Colors.FLAMINGO },
});

const motion = css.create({
  blink: {
    animationName: { '0%': { opacity: 1 }, '50%': { opacity: 0 }, '100%': { opacity: 1 } },
    animationDuration: 200,
  },
});
