import { StyleSheet, View } from 'react-native';
import { Text, TextLink } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { AcceptedVoucher } from '@/types/offers';
import { formatPriceCurrency } from '@/utils/price';
import { AppliedNote } from './AppliedNote';

interface VoucherCodeInputProps {
  voucher: AcceptedVoucher | null;
  /** The cart's whole discount. */
  cartData: number;
  isDisabled: boolean;
  onPress: () => void;
  onRemoveVoucher: () => void;
}

export function VoucherCodeInput({
  voucher,
  cartData,
  isDisabled,
  onPress,
  onRemoveVoucher,
}: VoucherCodeInputProps) {
  const deduction = voucher?.deduction_amount ?? 0;
  return (
    <View style={styles.block}>
      <View style={[Layout.flexRowBetween, styles.header]}>
        <Text role="heading" type="baseMediumBold">
          {t('Voucher & Promo')}
        </Text>
        {!voucher && <TextLink label={t('Enter Voucher Code')} disabled={isDisabled} onPress={onPress} />}
      </View>
      {voucher && (cartData > 0 || deduction > 0) && (
        <AppliedNote undoLabel={t('Remove')} onUndo={onRemoveVoucher}>
          {t('Kamu mendapatkan diskon %s').replace('%s', '').trim()}
          <Text type="textBaseBold">{` ${formatPriceCurrency(voucher.type === 'amount' ? deduction : cartData)} `}</Text>
          {t('dari kode voucher')}
          <Text type="textBaseBold">{` ${voucher.code}`}</Text>
        </AppliedNote>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: CustomSpacing(12), paddingHorizontal: PAGE_MARGIN },
  header: {
    flexWrap: 'wrap',
    columnGap: CustomSpacing(8),
    paddingVertical: CustomSpacing(16),
    borderBottomWidth: 1,
    borderColor: Colors.NEUTRAL_200,
  },
});
