import { View, type ViewStyle } from 'react-native';
import { CustomSpacing, Layout, phoneType, safeAreaHeight } from '@/theme';

interface SpacerProps {
  width?: number;
  height?: number;
  topSafeAreaHeight?: boolean;
  bottomSafeAreaHeight?: boolean;
  isBottomTab?: boolean;
}

function sizeOf({
  width,
  height,
  topSafeAreaHeight,
  bottomSafeAreaHeight,
  isBottomTab,
}: SpacerProps): ViewStyle {
  if (width) return { width };
  if (height) return { height };
  const insets = safeAreaHeight[phoneType()];
  if (topSafeAreaHeight) return { height: insets.top };
  if (!bottomSafeAreaHeight) return Layout.flex;
  return { height: isBottomTab ? 16 : insets.bottom || CustomSpacing(24) };
}

/** A gap of an unscaled size. Without one, or with zero, it fills the free space. */
export const Spacer = (props: SpacerProps) => <View style={sizeOf(props)} />;
