import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, CustomSpacing } from '@/theme';

/** The white ground of a page that draws its own header. */
export function ProductPageFrame({ children }: PropsWithChildren) {
  return <View style={[styles.page, { paddingTop: useSafeAreaInsets().top }]}>{children}</View>;
}

/** The bar under a page's list, clear of the phone's home indicator. */
export function FooterBar({ children }: PropsWithChildren) {
  return (
    <View style={[styles.bar, { paddingBottom: useSafeAreaInsets().bottom + CustomSpacing(8) }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  bar: {
    gap: CustomSpacing(8),
    paddingTop: CustomSpacing(8),
    paddingHorizontal: CustomSpacing(16),
    borderTopWidth: 1,
    borderColor: Colors.NEUTRAL_200,
    backgroundColor: Colors.WHITE,
  },
});
