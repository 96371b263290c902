import { View } from 'react-native';
import {
  CopyRow,
  Fact,
  HowToPay,
  InlineLink,
  MethodLogo,
  TearLine,
  Text,
  Ticket,
  TransferAccount,
  useSheet,
} from '@/components';
import { methodCodeOf } from '@/components/payment/orderState';
import { paymentStyles } from '@/components/payment/parts/paymentStyles';
import { t } from '@/i18n';
import { Layout } from '@/theme';
import { formatPriceCurrency } from '@/utils/price';
import type { PanelProps } from './types';

export function BankTransfer({ data }: PanelProps) {
  const sheet = useSheet();
  return (
    <>
      <TransferAccount data={data} toasts={{ account: t('COPIED_TEXT'), amount: t('COPIED_TEXT') }} />
      <Text style={paymentStyles.centred}>
        Panduan lengkap cara pembayaran di Tavrine bisa kunjungi halaman{' '}
        <InlineLink onPress={sheet.present}>How to Pay</InlineLink>
      </Text>
      <HowToPay innerRef={sheet.ref} close={sheet.close} data={data} />
    </>
  );
}

export function VirtualAccount({ data }: PanelProps) {
  const number = data.payment_response_details?.va_number;
  return (
    <Ticket>
      <View style={Layout.flexRowBetween}>
        <MethodLogo code={methodCodeOf(data)} />
        <Text type="baseBold16Label" style={paymentStyles.red}>
          {formatPriceCurrency(data.total_paid)}
        </Text>
      </View>
      <TearLine />
      <Fact label="Order Number">{data.reference_code}</Fact>
      <CopyRow label={data.payment_method?.name} value={number} toast={t('COPIED_TEXT')}>
        {number}
      </CopyRow>
    </Ticket>
  );
}
