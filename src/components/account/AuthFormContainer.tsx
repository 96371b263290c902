import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { Text } from '../Text/Text';

type AuthFormContainerProps = PropsWithChildren<{ label: string; rightComponent?: () => ReactNode }>;

/** No screen shows it today. */
export const AuthFormContainer = ({ label, rightComponent, children }: AuthFormContainerProps) => (
  <View style={styles.section}>
    <View style={Layout.flexRowBetween}>
      <Text>{label}</Text>
      {rightComponent?.()}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { flex: 1, padding: CustomSpacing(16), backgroundColor: Colors.WHITE },
});
