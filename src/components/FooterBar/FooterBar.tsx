import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';

/** Holds a screen's main button under its scrolling content. */
export function FooterBar({ children }: PropsWithChildren) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.bar, { paddingBottom: Math.max(bottom, CustomSpacing(16)) }]}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: {
    gap: CustomSpacing(8),
    paddingTop: CustomSpacing(12),
    paddingHorizontal: PAGE_MARGIN,
    borderTopWidth: 1,
    borderTopColor: Colors.NEUTRAL_200,
    backgroundColor: Colors.WHITE,
  },
});
