import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, CustomSpacing } from '@/theme';

export function BottomBar({ children }: PropsWithChildren) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.bar, { paddingBottom: bottom + CustomSpacing(12) }]}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: {
    gap: CustomSpacing(12),
    paddingTop: CustomSpacing(12),
    paddingHorizontal: CustomSpacing(16),
    borderTopWidth: 1,
    borderColor: Colors.NEUTRAL_200,
    backgroundColor: Colors.WHITE,
  },
});
