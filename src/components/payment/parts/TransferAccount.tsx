import { StyleSheet, View } from 'react-native';
import { CustomSpacing, Layout } from '@/theme';
import type { Order } from '@/types/order';
import { formatPriceCurrency } from '@/utils/price';
import type { ButtonType } from '../../GlobalButton/buttonLooks';
import { Image } from '../../Image/Image';
import { Text } from '../../Text/Text';
import { AmountText } from './AmountText';
import { CopyRow, Fact } from './Fact';
import { AllDigitPaymentHint } from './notices';
import { TearLine, Ticket } from './Ticket';

interface TransferAccountProps {
  data: Order;
  toasts: { account: string; amount: string };
  buttonType?: ButtonType;
}

/** Where a manual transfer goes, and how much. */
export function TransferAccount({ data, toasts, buttonType }: TransferAccountProps) {
  const { logo, account_number, account_name } = data.payment_method?.tavrine ?? {};
  return (
    <Ticket>
      <View style={Layout.flexRowBetween}>
        <Image source={{ uri: logo }} defaultSource={null} style={styles.logo} />
        <Text type="textBaseBold">Transfer Manual</Text>
      </View>
      <TearLine />
      <Fact label="Order Number">{data.reference_code}</Fact>
      <CopyRow
        label="Account Number"
        note={account_name}
        value={account_number}
        toast={toasts.account}
        buttonType={buttonType}
      >
        {account_number}
      </CopyRow>
      <CopyRow label="Total Payment" value={data.total_paid} toast={toasts.amount} buttonType={buttonType}>
        <AmountText amount={data.total_paid ? formatPriceCurrency(data.total_paid) : ''} />
      </CopyRow>
      <AllDigitPaymentHint />
    </Ticket>
  );
}

const styles = StyleSheet.create({
  logo: { width: CustomSpacing(66), height: CustomSpacing(24) },
});
