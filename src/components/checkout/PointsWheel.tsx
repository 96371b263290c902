import { useRef } from 'react';
import type { FlatList } from 'react-native';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { Text } from '../Text/Text';
import { PointIcon } from './PointIcon';

interface PointsWheelProps {
  amounts: number[];
  selected: number;
  /** Given the place of the amount in the middle row. */
  onSelect: (place: number) => void;
}

const ROW = 64;

export function PointsWheel({ amounts, selected, onSelect }: PointsWheelProps) {
  const list = useRef<FlatList<number>>(null);
  const offset = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));
  const last = amounts.length - 1;

  useAnimatedReaction(
    () => Math.min(Math.max(Math.round(offset.get() / ROW), 0), last),
    (place, previous) => {
      if (place !== previous) scheduleOnRN(onSelect, place);
    },
  );

  return (
    <View style={styles.wheel}>
      <View style={styles.band} />
      <Animated.FlatList
        ref={list}
        role="radiogroup"
        data={amounts}
        extraData={selected}
        keyExtractor={String}
        getItemLayout={(_, index) => ({ index, length: ROW, offset: (index + 1) * ROW })}
        contentContainerStyle={styles.blankEnds}
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={follow}
        renderItem={({ item, index }) => (
          <Pressable
            role="radio"
            aria-checked={index === selected}
            onPress={() => list.current?.scrollToOffset({ offset: index * ROW })}
          >
            <Entry points={item} place={index} offset={offset} />
          </Pressable>
        )}
      />
    </View>
  );
}

function Entry({ points, place, offset }: { points: number; place: number; offset: SharedValue<number> }) {
  const nearness = () => {
    'worklet';
    return interpolate(offset.get() / ROW, [place - 1, place, place + 1], [0, 1, 0], 'clamp');
  };
  const grown = useAnimatedStyle(() => ({ transform: [{ scale: 1 + 0.6 * nearness() }] }));
  const faded = useAnimatedStyle(() => ({ opacity: nearness() }));

  return (
    <Animated.View style={[styles.entry, grown]}>
      <Animated.View style={faded}>
        <PointIcon size={16} />
      </Animated.View>
      <Text type="baseMediumBold">{points}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  wheel: { height: ROW * 3 },
  blankEnds: { paddingVertical: ROW },
  band: {
    position: 'absolute',
    top: ROW,
    left: 0,
    right: 0,
    height: ROW,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.FLAMINGO_200,
    backgroundColor: Colors.LAVENDER_BLUSH_3,
  },
  entry: {
    ...Layout.flexRowCenter,
    alignSelf: 'center',
    gap: CustomSpacing(4),
    height: ROW,
    paddingRight: CustomSpacing(20),
  },
});
