import { GlobalButton, HowToPay, useSheet } from '@/components';
import { hasPaymentGuide } from '@/components/payment/howToPay/guides/paymentInstructions';
import { methodCodeOf } from '@/components/payment/orderState';
import { t } from '@/i18n';
import type { Order } from '@/types/order';

/** How to pay an order. Its host shows it only while the order is unpaid, so the guide closes with the payment. */
export function PaymentGuide({ order, paymentDetails }: { order: Order; paymentDetails: Order | null }) {
  const sheet = useSheet();
  if (!hasPaymentGuide(methodCodeOf(order))) return null;

  return (
    <>
      <GlobalButton type="ghost" label={t('Lihat cara pembayaran')} onPress={sheet.present} />
      <HowToPay innerRef={sheet.ref} close={sheet.close} data={order} paymentDetails={paymentDetails} />
    </>
  );
}
