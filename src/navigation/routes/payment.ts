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
import type { RouteTable } from '../routeEntry';

export const paymentRoutes: RouteTable<PaymentRoutes> = {
  CheckoutStepTwoScreen: {
    screen: () => CheckoutStepTwoScreen,
    once: true,
    gestureEnabled: false,
  },
  WaitingforPaymentScreen: {
    screen: () => WaitingforPaymentScreen,
  },
  PaymentSuccessScreen: {
    screen: () => PaymentSuccessScreen,
  },
  PaymentFailedScreen: {
    screen: () => PaymentFailedScreen,
  },
  CreditCardScreen: {
    screen: () => CreditCardScreen,
  },
  CreditCardFailedFormScreen: {
    screen: () => CreditCardFailedFormScreen,
  },
  CreditCardFormScreen: {
    screen: () => CreditCardFormScreen,
    header: () => leftTitle(t('Credit / Debit Card')),
  },
  BankTransferFormScreen: {
    screen: () => BankTransferFormScreen,
    header: () => leftTitle(t('Bank Transfer')),
  },
  OvoInputScreen: {
    screen: () => OvoInputScreen,
    header: () => leftTitle('Input Phone Number'),
  },
  AtomeInputScreen: {
    screen: () => AtomeInputScreen,
    header: () => leftTitle('Input Phone Number'),
  },
  KredivoConfirmScreen: {
    screen: () => KredivoConfirmScreen,
  },
  ChangePaymentMethodScreen: {
    screen: () => ChangePaymentMethodScreen,
    header: () => leftTitle(t('Checkout')),
  },
};
