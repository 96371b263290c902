import { VIETNAM_GUIDE_TITLE } from '@/components/payment/howToPay/guides/paymentInstructions';
import { isVirtualAccount, methodCodeOf } from '@/components/payment/orderState';
import { PAYMENT_TYPES, traitsOf } from '@/config/paymentTypes';
import type { Order } from '@/types/order';

const WITHOUT_DEADLINE = [PAYMENT_TYPES.KREDIVO, 'vospay', 'cimb_clicks'];

/** Which parts of the waiting page a method has. */
export function layoutOf(code: string) {
  const isTransfer = code === PAYMENT_TYPES.BANK_TRANSFER || isVirtualAccount(code);
  return {
    isTransfer,
    hasTopDeadline: !isTransfer && !WITHOUT_DEADLINE.some((part) => code.includes(part)),
    hasGuide: !traitsOf(code).waitsWithoutGuide,
    changesAtBottom: Boolean(traitsOf(code).isPayLater),
  };
}

export function guideTitleOf(order: Order, inVietnam: boolean) {
  const code = methodCodeOf(order);
  if (isVirtualAccount(code)) return '';
  if (inVietnam) return VIETNAM_GUIDE_TITLE;
  const name = code === 'motion_pay' ? 'Motionization Deeplink untuk mobile' : order.payment_method?.name;
  return `Panduan Pembayaran melalui ${name ?? ''}`;
}
