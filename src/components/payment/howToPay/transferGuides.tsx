import { View } from 'react-native';
import { t } from '@/i18n';
import type { Order } from '@/types/order';
import { Text } from '../../Text/Text';
import { methodCodeOf } from '../orderState';
import { PaymentBeforeTime } from '../parts/notices';
import { TransferAccount } from '../parts/TransferAccount';
import { HowToMakePaymentInstruction } from './HowToMakePaymentInstruction';
import { VirtualPaymentDetails } from './VirtualPaymentDetails';

export const BankTransfer = ({ data }: { data: Order }) => (
  <>
    <PaymentBeforeTime dateTime={data.payment_response_details?.expiry_date} />
    <TransferAccount
      data={data}
      buttonType="black"
      toasts={{ account: 'Account Number Copied', amount: 'Amount Copied' }}
    />
  </>
);

export const VirtualAccountDetails = ({ data }: { data: Order }) => (
  <>
    <PaymentBeforeTime dateTime={data.payment_response_details?.expiry_date} />
    <VirtualPaymentDetails
      totalPaid={data.total_paid}
      virtualNumber={data.payment_response_details?.va_number}
      paymentMethod={data.payment_method}
      referenceCode={data.reference_code}
    />
    <View>
      <Text role="heading" type="baseBold16Label">
        {t('How to make payment')}
      </Text>
      <HowToMakePaymentInstruction paymentMethod={methodCodeOf(data)} />
    </View>
  </>
);
