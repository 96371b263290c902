import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, Icon, Text } from '@/components';
import { Colors, CustomSpacing, TEXT_SIZE } from '@/theme';
import type { RedeemResult } from '@/types/trovia';
import { formatPriceCurrency } from '@/utils/price';
import { PointsLeft } from './PointsLeft';
import { TallSheet } from './TallSheet';
import { longDate } from './voucherRules';

interface KivoTroviaVoucherRedeemModalProps {
  data: RedeemResult;
  handleResetTab: () => void;
  onClose: () => void;
}

export function KivoTroviaVoucherRedeemModal({
  data,
  handleResetTab,
  onClose,
}: KivoTroviaVoucherRedeemModalProps) {
  const navigation = useNavigation();
  const { amount: minimum = 0, end_date } = data.rules ?? {};

  function openRewards() {
    onClose();
    navigation.navigate('MyRewardsScreen');
  }

  function browse() {
    onClose();
    handleResetTab();
  }

  return (
    <TallSheet
      footer={
        <GlobalButton
          flex
          size="xlarge"
          isCapitalize={false}
          label="GO TO MY REWARDS"
          onPress={openRewards}
        />
      }
      onClose={onClose}
    >
      <View style={styles.content}>
        <Icon xml={svgIcons.REDEEM_SUCCESS_ICON} width={160} height={160} />
        <Text role="heading" type="textBaseBold" style={TEXT_SIZE.large}>
          Redemption Successful!
        </Text>
        <Text>Yay, you can now enjoy the benefit</Text>
        <View style={styles.summary}>
          <Text type="brandLabel">YOUR REWARD SUMMARY</Text>
          <Text type="baseMediumBold">{data.title}</Text>
          {minimum > 0 && <Text>{`• Min. Pembayaran ${formatPriceCurrency(minimum)}`}</Text>}
          {end_date ? <Text>{`• Berlaku hingga ${longDate(end_date)}`}</Text> : null}
        </View>
        <PointsLeft points={data.remaining_points} onBrowse={browse} />
      </View>
    </TallSheet>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: CustomSpacing(12),
    paddingHorizontal: CustomSpacing(24),
    paddingBottom: CustomSpacing(16),
  },
  summary: {
    alignSelf: 'stretch',
    gap: CustomSpacing(8),
    marginVertical: CustomSpacing(12),
    padding: CustomSpacing(16),
    borderRadius: 8,
    backgroundColor: Colors.LAVENDER_BLUSH_8,
  },
});
