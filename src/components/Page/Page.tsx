import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/theme';
import { LoadingOverlay } from '../LoadingOverlay/LoadingOverlay';

/** A white page that shows only a spinner while it opens. */
export const Page = ({ isOpening, children }: PropsWithChildren<{ isOpening?: boolean }>) => (
  <View style={styles.page}>{isOpening ? <LoadingOverlay show full /> : children}</View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
});
