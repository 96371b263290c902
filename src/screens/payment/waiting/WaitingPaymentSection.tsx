import { View } from 'react-native';
import { isVirtualAccount, methodCodeOf } from '@/components/payment/orderState';
import { paymentStyles } from '@/components/payment/parts/paymentStyles';
import { PAYMENT_TYPES } from '@/config/paymentTypes';
import { EWallet } from './EWallet';
import { Card, Indomaret, Kredivo, Other, Vospay } from './providerPanels';
import { BankTransfer, VirtualAccount } from './transferPanels';
import type { PanelProps } from './types';

// First match wins.
const PANELS = [
  { when: (code) => code === PAYMENT_TYPES.BANK_TRANSFER, use: BankTransfer },
  { when: isVirtualAccount, use: VirtualAccount },
  { when: (code) => PAYMENT_TYPES.EWALLET_TRANSACTION.includes(code), use: EWallet },
  { when: (code) => code === PAYMENT_TYPES.INDOMARET, use: Indomaret },
  { when: (code) => code.includes(PAYMENT_TYPES.KREDIVO), use: Kredivo },
  { when: (code) => code === 'vospay', use: Vospay },
  { when: (code) => code === PAYMENT_TYPES.CARD, use: Card },
  { when: () => true, use: Other },
] satisfies { when: (code: string) => boolean; use: unknown }[];

/** Tells the user how to finish paying, in the terms of the order's method. */
export function WaitingPaymentSection(props: PanelProps) {
  const Panel = PANELS.find(({ when }) => when(methodCodeOf(props.data)))?.use;
  if (!Panel) return null;
  return (
    <View style={paymentStyles.blocks}>
      <Panel {...props} />
    </View>
  );
}
