import { t } from '@/i18n';
import { CreditCardFailedFormScreen } from '@/screens/payment/card/CreditCardFailedFormScreen';
import { CreditCardScreen } from '@/screens/payment/card/CreditCardScreen';
import { ChangePaymentMethodScreen } from '@/screens/payment/change/ChangePaymentMethodScreen';
import { BankTransferFormScreen } from '@/screens/payment/entry/BankTransferFormScreen';
import { CreditCardFormScreen } from '@/screens/payment/entry/CreditCardFormScreen';
import {
  AtomeInputScreen,
  KredivoConfirmScreen,
  OvoInputScreen,
} from '@/screens/payment/entry/providerScreens';
import { CheckoutStepTwoScreen } from '@/screens/payment/processing/CheckoutStepTwoScreen';
import { PaymentFailedScreen } from '@/screens/payment/result/PaymentFailedScreen';
import { PaymentSuccessScreen } from '@/screens/payment/result/PaymentSuccessScreen';
import { WaitingforPaymentScreen } from '@/screens/payment/waiting/WaitingforPaymentScreen';
import type { PaymentRoutes } from '@/types/routes/payment';
import { leftTitle } from '../header/headerSpec';
import { PURCHASE_STACKS, type RouteTable } from '../routeEntry';

const stacks = PURCHASE_STACKS;

export const paymentRoutes: RouteTable<PaymentRoutes> = {
  CheckoutStepTwoScreen: {
    screen: () => CheckoutStepTwoScreen,
    stacks,
    gestureEnabled: false,
  },
  WaitingforPaymentScreen: {
    screen: () => WaitingforPaymentScreen,
    stacks,
  },
  PaymentSuccessScreen: {
    screen: () => PaymentSuccessScreen,
    stacks,
  },
  PaymentFailedScreen: {
    screen: () => PaymentFailedScreen,
    stacks,
  },
  CreditCardScreen: {
    screen: () => CreditCardScreen,
    stacks,
  },
  CreditCardFailedFormScreen: {
    screen: () => CreditCardFailedFormScreen,
    stacks,
  },
  CreditCardFormScreen: {
    screen: () => CreditCardFormScreen,
    stacks,
    header: () => leftTitle(t('Credit / Debit Card')),
  },
  BankTransferFormScreen: {
    screen: () => BankTransferFormScreen,
    stacks,
    header: () => leftTitle(t('Bank Transfer')),
  },
  OvoInputScreen: {
    screen: () => OvoInputScreen,
    stacks,
    header: () => leftTitle('Input Phone Number'),
  },
  AtomeInputScreen: {
    screen: () => AtomeInputScreen,
    stacks,
    header: () => leftTitle('Input Phone Number'),
  },
  KredivoConfirmScreen: {
    screen: () => KredivoConfirmScreen,
    stacks,
  },
  ChangePaymentMethodScreen: {
    screen: () => ChangePaymentMethodScreen,
    stacks,
    header: () => leftTitle(t('Checkout')),
  },
};
