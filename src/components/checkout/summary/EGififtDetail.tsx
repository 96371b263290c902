import { StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { EGiftInfo } from '@/types/cart';
import { Text } from '../../Text/Text';

export function EGififtDetail({ data = {} }: { data?: Partial<EGiftInfo> }) {
  const row = (label: string, value = '') => (
    <View style={Layout.flexRow}>
      <Text type="textBaseSmall" style={styles.label}>
        {label}
      </Text>
      <Text type="textBaseSmall" style={Layout.flex}>{` : ${value}`}</Text>
    </View>
  );

  return (
    <View style={styles.details}>
      {row('Sender Name', data.sender_name)}
      {row('Recipient', data.recipient_email)}
      {data.recipient_phone_no ? row('', data.recipient_phone_no) : null}
      <Text type="textBaseSmall" style={styles.label}>
        Message :
      </Text>
      <Text type="textBaseSmall">{`"${data.message ?? ''}"`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  details: { gap: CustomSpacing(4), paddingLeft: CustomSpacing(62) },
  label: { width: CustomSpacing(80), color: Colors.CHARCOAL_400 },
});
