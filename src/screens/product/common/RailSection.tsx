import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider, Text } from '@/components';
import { CustomSpacing } from '@/theme';

export const RailSection = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section}>
    <Divider size={8} />
    <Text role="heading" type="baseBold16Label" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { paddingBottom: CustomSpacing(16) },
  title: { padding: CustomSpacing(16), paddingBottom: CustomSpacing(8) },
});
