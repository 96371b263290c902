import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { t } from '@/i18n';
import { Colors, Layout } from '@/theme';

const DOUBLE_TAP_MS = 300;

export function SheetBackdrop({
  animatedIndex,
  style,
  onPress,
}: BottomSheetBackdropProps & { onPress: () => void }) {
  const [shownAt] = useState(Date.now);
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [-1, 0], [0, 0.5], Extrapolation.CLAMP),
  }));

  function press() {
    // The second half of a double tap must not close what the first half has opened.
    if (Date.now() - shownAt > DOUBLE_TAP_MS) onPress();
  }

  return (
    <Animated.View style={[style, styles.backdrop, fade]}>
      <Pressable role="button" aria-label={t('Dismiss')} style={Layout.flex} onPress={press} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: Colors.BLACK },
});
