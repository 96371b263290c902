import { type PropsWithChildren, useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

/** Springs in, in opacity and size, when it appears. */
export function FadeInView({ children }: PropsWithChildren) {
  const progress = useSharedValue(0);
  useEffect(() => progress.set(withSpring(1)), [progress]);
  const style = useAnimatedStyle(() => ({ opacity: progress.get(), transform: [{ scale: progress.get() }] }));
  return <Animated.View style={style}>{children}</Animated.View>;
}
