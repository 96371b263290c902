import { StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing } from '@/theme';
import { Text } from '../../Text/Text';

/** An expert's role as the sheets write it: untranslated, "makeup_artist" as MAKEUP ARTIST. */
export const LabelProfile = ({ expertRole = '' }: { expertRole?: string }) => (
  <View style={styles.pill}>
    <Text type="textBadge">{expertRole.replace('_', ' ').toUpperCase()}</Text>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: CustomSpacing(8),
    paddingVertical: CustomSpacing(3),
    borderRadius: CustomSpacing(20),
    backgroundColor: Colors.AMARANTH_PURPLE,
  },
});
