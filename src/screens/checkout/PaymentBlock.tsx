import { observer } from 'mobx-react-lite';
import { ModalPaymentMethod, PaymentMethodSection, useSheet } from '@/components';
import { useStores } from '@/stores/useStores';
import { type OrderDraft, orderTotal } from './orderRules';

export const PaymentBlock = observer(({ draft }: { draft: OrderDraft }) => {
  const { payment } = useStores().checkoutStore;
  const sheet = useSheet();

  return (
    <>
      <PaymentMethodSection
        selectedPaymentMethod={payment.selectedPaymentMethod}
        addedData={payment.selectedCC}
        eGiftValue={orderTotal(draft)}
        onPress={sheet.present}
      />
      <ModalPaymentMethod
        sheet={sheet}
        usedPromotion={draft.cart.bank_promotion_voucher_applied}
        shipping={draft.shipping}
      />
    </>
  );
});
