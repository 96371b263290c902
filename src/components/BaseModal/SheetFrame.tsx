import {
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
} from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/theme';

// The library marks a sheet, its handle and its background as adjustable, so a screen reader announces three sliders.
export const NOT_ADJUSTABLE = {
  accessible: false,
  accessibilityRole: null,
  accessibilityLabel: null,
  accessibilityHint: null,
} as const;

/** For fingers only: a screen reader closes a sheet by its button. */
export const HandleBar = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle {...props} {...NOT_ADJUSTABLE} />
);

export const SheetBackground = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View style={[styles.background, { pointerEvents }, style]} />
);

const styles = StyleSheet.create({ background: { borderRadius: 15, backgroundColor: Colors.WHITE } });
