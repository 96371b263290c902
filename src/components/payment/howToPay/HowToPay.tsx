import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { PAYMENT_TYPES } from '@/config/paymentTypes';
import { PAGE_MARGIN } from '@/theme';
import { BaseModal } from '../../BaseModal/BaseModal';
import type { SheetHandle } from '../../BaseModal/types';
import { Spacer } from '../../Spacer/Spacer';
import { isVietnamWallet, isVirtualAccount, methodCodeOf } from '../orderState';
import { paymentStyles } from '../parts/paymentStyles';
import { OthersPaymentMethod, type PaymentRecords } from './OthersPaymentMethod';
import { BankTransfer, VirtualAccountDetails } from './transferGuides';
import { VnPayment } from './VnPayment';

type GuideProps = PaymentRecords & { close: () => void };

export const HowToPay = ({ innerRef, ...guide }: GuideProps & { innerRef: Ref<SheetHandle> }) => (
  <BaseModal
    innerRef={innerRef}
    snapList={['60%']}
    scrollable
    disablePandown
    headerParams={{ title: 'HOW TO PAY', titleStyle: styles.title }}
    onClose={guide.close}
  >
    <View style={[paymentStyles.blocks, styles.body]}>
      <Guide {...guide} />
    </View>
    <Spacer bottomSafeAreaHeight />
  </BaseModal>
);

function Guide({ data, paymentDetails, close }: GuideProps) {
  const code = methodCodeOf(data);
  if (code === PAYMENT_TYPES.BANK_TRANSFER) return <BankTransfer data={data} />;
  if (isVirtualAccount(code)) return <VirtualAccountDetails data={data} />;
  if (isVietnamWallet(code)) return <VnPayment data={data} close={close} />;
  return <OthersPaymentMethod data={data} paymentDetails={paymentDetails} />;
}

const styles = StyleSheet.create({
  title: { letterSpacing: 1.5 },
  body: { paddingHorizontal: PAGE_MARGIN },
});
