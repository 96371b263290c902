import { t } from '@/i18n';
import type { PaymentRoutes } from '@/types/routes/payment';
import { leftTitle } from '../header/headerSpec';
import type { RouteTable } from '../routeEntry';

export const paymentRoutes: RouteTable<PaymentRoutes> = {
  CheckoutStepTwoScreen: {
    stacks: ['shop', 'review', 'profile', 'store'],
    gestureEnabled: false,
  },
  WaitingforPaymentScreen: {
    stacks: ['shop', 'review', 'profile', 'store'],
  },
  PaymentSuccessScreen: {
    stacks: ['shop', 'review', 'profile', 'store'],
  },
  PaymentFailedScreen: {
    stacks: ['shop', 'review', 'profile', 'store'],
  },
  CreditCardScreen: {
    stacks: ['shop', 'review', 'profile', 'store'],
  },
  CreditCardFailedFormScreen: {
    stacks: ['shop', 'review', 'profile', 'store'],
  },
  CreditCardFormScreen: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle(t('Credit / Debit Card')),
  },
  BankTransferFormScreen: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle(t('Bank Transfer')),
  },
  OvoInputScreen: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle('Input Phone Number'),
  },
  AtomeInputScreen: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle('Input Phone Number'),
  },
  KredivoConfirmScreen: {
    stacks: ['shop', 'profile'],
  },
  ChangePaymentMethodScreen: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle(t('Checkout')),
  },
};
