import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import type { StackNavigation } from '@/types/navigation';
import type { AppliedBankPromotion } from '@/types/offers';
import type { Order, OrderPaymentMethod } from '@/types/order';
import type { PaymentMethod } from '@/types/payment';
import { isVietnam } from '@/utils/session';
import { showErrorToast } from '@/utils/toast';
import { BaseModal } from '../../BaseModal/BaseModal';
import type { Sheet } from '../../BaseModal/useSheet';
import { Spacer } from '../../Spacer/Spacer';
import { choiceOf, entryScreenOf } from './methodRules';
import { PaymentMethodList } from './PaymentMethodList';

interface ModalPaymentMethodProps {
  sheet: Sheet;
  cartId?: string;
  usedPromotion?: AppliedBankPromotion | null;
  shipping?: { type?: string } | null;
  /** What the order being changed is paid by, which is not offered again. */
  usedMethod?: OrderPaymentMethod;
  /** The placed order that gets another method. The entry screens go on to its change, where they would go back. */
  changedOrder?: Order;
  source?: string;
  /** Warns that the change gives up the order's bank promotion. */
  showToast?: boolean;
  /** After a method without an entry screen was recorded. */
  onChangePayment?: () => void;
}

const PROMOTION_NOTICE =
  'Maaf, Payment Promotions belum bisa digunakan dengan metode pembayaran di bawah ini :(';

/** Records the chosen method in the checkout store, at once or through the method's entry screen. */
export function ModalPaymentMethod({
  sheet,
  cartId,
  usedPromotion,
  shipping,
  usedMethod,
  changedOrder,
  source,
  showToast,
  onChangePayment,
}: ModalPaymentMethodProps) {
  const navigation = useNavigation<StackNavigation>();
  const { payment } = useStores().checkoutStore;

  function choose(method: PaymentMethod) {
    // On a slow phone a second tap lands before the sheet has begun to leave.
    if (!navigation.isFocused()) return;
    sheet.close();
    const screen = entryScreenOf(method.code);
    const params = {
      data: method,
      isChangePaymentMethod: changedOrder !== undefined,
      source,
      order: changedOrder,
    };
    // Pushed: the same screen may lie under the change screen, and returning to it would close that one.
    if (screen === 'CreditCardFormScreen')
      navigation.push(screen, { ...params, usedPromotion, isVietnam: isVietnam() });
    else if (screen) navigation.push(screen, params);
    else {
      payment.setPaymentMethod(method);
      payment.setCheckoutPaymentMethod(choiceOf(method));
      onChangePayment?.();
    }
  }

  return (
    <BaseModal
      innerRef={sheet.ref}
      snapList={['80%']}
      scrollable
      disablePandown
      headerParams={{ title: t('Select Payment Method'), titleStyle: styles.title }}
      onClose={sheet.close}
      onOpen={() => showToast && showErrorToast(PROMOTION_NOTICE)}
    >
      <PaymentMethodList
        cartId={cartId}
        usedMethod={usedMethod}
        hasPromotion={Boolean(usedPromotion)}
        isPickup={shipping?.type === 'self_pick_up'}
        onChoose={choose}
      />
      <Spacer bottomSafeAreaHeight />
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  title: { textTransform: 'capitalize' },
});
