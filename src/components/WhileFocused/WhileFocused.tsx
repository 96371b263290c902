import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

/** Mounts a block only while its screen is in front. Its room is kept, so the page does not jump on return. */
export function WhileFocused({ isLoading, children }: { isLoading?: boolean; children: ReactNode }) {
  const isFocused = useIsFocused();
  const [height, setHeight] = useState(0);
  const isAway = !isFocused || isLoading;

  return (
    <View
      style={isAway && { minHeight: height }}
      onLayout={({ nativeEvent }) => isAway || setHeight(nativeEvent.layout.height)}
    >
      {isFocused && children}
    </View>
  );
}
