import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '@/theme';

/** The white ground of a page that draws its own header. */
export function ProductPageFrame({ children }: PropsWithChildren) {
  return <View style={[styles.page, { paddingTop: useSafeAreaInsets().top }]}>{children}</View>;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
});
