import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { CustomSpacing, TEXT_SIZE } from '@/theme';

export const RewardTroviaEmpty = () => (
  <View style={styles.block}>
    <Icon xml={svgIcons.EMPTY_VOUCHER} width={80} height={81.83} />
    <Text style={TEXT_SIZE.fontSize13}>You haven't redeemed any voucher</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: CustomSpacing(16), paddingTop: CustomSpacing(100) },
});
