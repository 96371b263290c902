import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors, CustomSpacing } from '@/theme';
import { Text } from '../Text/Text';

export const AddressLabel = ({ label, style }: { label?: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.pill, style]}>
    <Text type="textBaseSmallBold" numberOfLines={1} style={styles.text}>
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    paddingVertical: CustomSpacing(3),
    paddingHorizontal: CustomSpacing(8),
    borderRadius: CustomSpacing(12),
    backgroundColor: Colors.FLAMINGO,
  },
  text: { color: Colors.WHITE },
});
