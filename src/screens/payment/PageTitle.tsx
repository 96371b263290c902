import { StyleSheet } from 'react-native';
import { Text } from '@/components';
import { FONT_SIZE } from '@/theme';

export const PageTitle = ({ children, capitalize }: { children: string; capitalize?: boolean }) => (
  <Text role="heading" type="textBaseBold" style={[styles.title, capitalize && styles.capitalized]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  title: { textAlign: 'center', fontSize: FONT_SIZE.large },
  capitalized: { textTransform: 'capitalize' },
});
