import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Colors, CustomSpacing } from '@/theme';
import { Spacer } from '../Spacer/Spacer';
import { HStack, VStack } from '../Stack/Stack';
import { repeat } from './shapes';

const Line = ({ percent = 100 }: { percent?: number }) => (
  <View style={[styles.line, { width: `${percent}%` }]} />
);

const MediaRow = ({ percent }: { percent?: number }) => (
  <HStack gap={8} bottom={12}>
    <View style={styles.media} />
    <VStack flex={1}>{repeat(2, <Line percent={percent} />)}</VStack>
  </HStack>
);

const LAYOUTS = {
  default: () => (
    <>
      <Line />
      <MediaRow percent={50} />
      {repeat(3, <Line />)}
    </>
  ),
  header: () => (
    <HStack gap={8}>
      <Line percent={10} />
      <Line percent={70} />
    </HStack>
  ),
  searchHeader: () => (
    <>
      <HStack>
        <Line percent={70} />
        <Spacer width={24} />
        <Line percent={10} />
        <Spacer width={8} />
        <Line percent={10} />
      </HStack>
      <Line />
    </>
  ),
  reviewCard: () => (
    <>
      <MediaRow percent={50} />
      <Line percent={50} />
      <View style={styles.box}>
        <MediaRow />
      </View>
      <Spacer height={16} />
      <Line percent={20} />
      {repeat(4, <Line />)}
    </>
  ),
};

export function Skeleton({ type = 'default' }: { type?: keyof typeof LAYOUTS }) {
  const Shapes = LAYOUTS[type];
  return (
    <Animated.View aria-hidden testID="skeleton" style={[styles.block, motion.fade]}>
      <Shapes />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', padding: CustomSpacing(16) },
  line: { height: 12, marginBottom: 12, borderRadius: 3, backgroundColor: Colors.BRIGHT_GRAY },
  media: { width: 40, height: 40, borderRadius: 3, backgroundColor: Colors.BRIGHT_GRAY },
  box: { borderWidth: 1, borderColor: Colors.NEUTRAL_300, padding: CustomSpacing(8), paddingBottom: 0 },
});

const motion = css.create({
  fade: {
    animationName: { from: { opacity: 1 }, to: { opacity: 0.5 } },
    animationDuration: 600,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  },
});
