import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, CustomSpacing } from '@/theme';

/** The bar that stays under a page's scrolling part. */
export function OrderFooter({ children }: PropsWithChildren) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.bar, { paddingBottom: Math.max(bottom, CustomSpacing(16)) }]}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: {
    gap: CustomSpacing(8),
    padding: CustomSpacing(16),
    backgroundColor: Colors.WHITE,
    boxShadow: `0 -2px 6px ${Colors.NEUTRAL_200}`,
  },
});
