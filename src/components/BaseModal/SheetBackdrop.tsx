import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { t } from '@/i18n';
import { Colors, Layout } from '@/theme';
import { unlessDoubleTap } from '@/utils/doubleTap';

export function SheetBackdrop({
  animatedIndex,
  style,
  onPress,
}: BottomSheetBackdropProps & { onPress: () => void }) {
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [-1, 0], [0, 0.5], Extrapolation.CLAMP),
  }));

  return (
    <Animated.View style={[style, styles.backdrop, fade]}>
      <Pressable
        role="button"
        aria-label={t('Dismiss')}
        style={Layout.flex}
        onPress={unlessDoubleTap(onPress)}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: Colors.BLACK },
});
