import type { AppliedBankPromotion } from '../offers';
import type { PaymentMethod } from '../payment';

export interface PaymentFormParams {
  /** The method chosen in the sheet. */
  data: PaymentMethod;
  /** The order already exists. */
  isChangePaymentMethod?: boolean;
  /** Passed on to `ChangePaymentMethodScreen`. */
  source?: string;
}

export type PaymentRoutes = {
  /** `checkEgiftZero` is what is left to pay, shipping included. */
  CheckoutStepTwoScreen: { checkEgiftZero?: number } | undefined;
  WaitingforPaymentScreen: undefined;
  PaymentSuccessScreen: undefined;
  PaymentFailedScreen: undefined;
  CreditCardScreen: undefined;
  CreditCardFailedFormScreen: undefined;
  CreditCardFormScreen: PaymentFormParams & {
    usedPromotion?: AppliedBankPromotion | null;
    isVietnam?: boolean;
  };
  BankTransferFormScreen: PaymentFormParams;
  OvoInputScreen: PaymentFormParams;
  AtomeInputScreen: PaymentFormParams;
  KredivoConfirmScreen: PaymentFormParams;
  /** With `source` "OrderDetailScreen" the order is the one shown there, otherwise the one just placed. */
  ChangePaymentMethodScreen: { source?: string } | undefined;
};
