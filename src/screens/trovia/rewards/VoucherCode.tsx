import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { copyToClipboard } from '@/utils/clipboard';

export const VoucherCode = ({ code = '', style }: { code?: string; style?: StyleProp<ViewStyle> }) => (
  <Pressable role="button" style={style} onPress={() => copyToClipboard(code, 'Voucher code copied!')}>
    <Text type="timeLabel">VOUCHER CODE:</Text>
    <View style={styles.row}>
      <Text type="textBaseBold" style={styles.code}>
        {code.toUpperCase()}
      </Text>
      <Icon xml={svgIcons.COPY_ICON} width={16} height={16} fill={Colors.BUTTON_RED} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8) },
  code: { flexShrink: 1, fontSize: FONT_SIZE.fontSize18, letterSpacing: 1.5 },
});
