import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { Colors, CustomSpacing, Layout } from '@/theme';

interface FormContainerProps {
  label: string;
  rightComponent?: ReactNode;
  children: ReactNode;
}

export const FormContainer = ({ label, rightComponent, children }: FormContainerProps) => (
  <View style={styles.section}>
    <View style={styles.header}>
      <Text role="heading" type="ratingLabel" style={Layout.flex}>
        {label}
      </Text>
      {rightComponent}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: CustomSpacing(12), padding: CustomSpacing(16), backgroundColor: Colors.WHITE },
  header: { flexDirection: 'row', alignItems: 'center' },
});
