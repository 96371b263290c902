/*
 * Draws the window through which a photo is cropped: the photo, the guide lines over it, and a
 * spinner until the photo is measured. The state and the gestures come from `useCrop`. The live
 * values move the picture through animated styles, so a drag needs no render for each step.
 */
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Colors } from '@/theme';
import { Image } from '../Image/Image';
import { LoadingOverlay } from '../LoadingOverlay/LoadingOverlay';
import type { Crop } from './useCrop';

interface CropFrameProps {
  crop: Crop;
  /** The number of guide lines from top to bottom, and from left to right. */
  gridVerticalNum?: number;
  gridHorizontalNum?: number;
}

/**
 * Spaces the lines evenly and leaves out both edges: a side of 300 with 2 lines gives 100 and 200.
 * A count of 0 gives no lines.
 */
const linesAcross = (side: number, count: number) =>
  Array.from({ length: count }, (_, index) => (side * (index + 1)) / (count + 1));

export function CropFrame({ crop, gridVerticalNum = 2, gridHorizontalNum = 2 }: CropFrameProps) {
  const { uri, frame, drawn, gesture, failed } = crop;
  const { x, y, scale } = crop.live;
  const zoomed = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }, { translateY: y.get() }] }));

  // The zoom must stay on the outer view and the move on the inner one. An offset of 10 at zoom 2
  // then shifts the photo by 20 on screen, which is what `useCrop` reckons with when it divides a
  // drag by the zoom.
  return (
    <GestureDetector gesture={gesture}>
      <View testID="crop-frame" collapsable={false} style={[styles.frame, frame]}>
        <Animated.View style={[styles.untouchable, frame, zoomed]}>
          <Animated.View style={[drawn, moved]}>
            {drawn && <Image source={{ uri }} resizeMode="cover" allowDownscaling={false} style={drawn} />}
          </Animated.View>
        </Animated.View>
        {linesAcross(frame.height, gridVerticalNum).map((top) => (
          <View key={top} style={[styles.line, styles.level, { top }]} />
        ))}
        {linesAcross(frame.width, gridHorizontalNum).map((left) => (
          <View key={left} style={[styles.line, styles.upright, { left }]} />
        ))}
        <LoadingOverlay show={!drawn && !failed} size={25} />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: Colors.NEUTRAL_100 },
  untouchable: { pointerEvents: 'none' },
  line: { position: 'absolute', backgroundColor: Colors.WHITE, pointerEvents: 'none' },
  level: { left: 0, right: 0, height: 1 },
  upright: { top: 0, bottom: 0, width: 1 },
});
