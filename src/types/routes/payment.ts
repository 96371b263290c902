import type { AppliedBankPromotion } from '../offers';
import type { Order } from '../order';
import type { PaymentMethod } from '../payment';

export interface PaymentFormParams {
  /** The method chosen in the sheet. */
  data: PaymentMethod;
  /** The order already exists. */
  isChangePaymentMethod?: boolean;
  /** Passed on to `ChangePaymentMethodScreen`, like the order. */
  source?: string;
  order?: Order;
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
  /** Without an `order`, it is the one that the order detail (`source` "OrderDetailScreen") or the payment pages hold. */
  ChangePaymentMethodScreen: { source?: string; order?: Order } | undefined;
};
