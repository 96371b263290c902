import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/theme';

/** Casts one shadow, below its content. No screen shows it today. */
export const SingleShadowBox = ({ children }: PropsWithChildren) => (
  <View style={styles.box}>{children}</View>
);

const styles = StyleSheet.create({
  box: { boxShadow: `0 4px 4px -2px ${Colors.BLACK_20}` },
});
