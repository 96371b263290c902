import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, CustomSpacing } from '@/theme';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

/** What the user should know before a step that cannot be undone. */
export const WarningNote = ({ text }: { text: string }) => (
  <View style={styles.box}>
    <View style={styles.mark}>
      <Icon xml={svgIcons.INFO_ICON_DELETE} width={51} height={51} />
    </View>
    <Text type="textBaseSmall" style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    overflow: 'hidden',
    marginVertical: CustomSpacing(8),
    padding: CustomSpacing(12),
    paddingRight: CustomSpacing(51),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.ROSSIE_200,
  },
  mark: { position: 'absolute', top: 0, right: 0 },
  text: { color: Colors.DEEP_TUSCAN_RED, lineHeight: CustomSpacing(18) },
});
