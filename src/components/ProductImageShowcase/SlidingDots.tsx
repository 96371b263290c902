import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Colors, CustomSpacing } from '@/theme';

const FULL_SIZE_DOTS = 5;
// By distance from the full-size dots; further ones vanish.
const SIZES = [8, 6, 4];

/** Five dots around the current page, tapering off on a side that has more. */
export function SlidingDots({ count, index }: { count: number; index: number }) {
  const [lastStart, setStart] = useState(0);
  const start = Math.min(index, Math.max(lastStart, index - FULL_SIZE_DOTS + 1));
  if (start !== lastStart) setStart(start);

  return (
    <View style={styles.row}>
      {[...Array(count).keys()].map((page) => {
        const distance = Math.max(0, start - page, page - (start + FULL_SIZE_DOTS - 1));
        const size = CustomSpacing(SIZES[distance] ?? 0);
        const backgroundColor = page === index ? Colors.FLAMINGO : Colors.NEUTRAL_300;
        return (
          <Animated.View
            key={page}
            style={[
              motion.dot,
              { width: size, height: size, marginHorizontal: size && CustomSpacing(3), backgroundColor },
            ]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: CustomSpacing(14) },
});

const motion = css.create({
  dot: { borderRadius: 20, transitionProperty: 'all', transitionDuration: 200 },
});
