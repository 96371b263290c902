import { useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { choiceOf } from '@/components/payment/methods/methodRules';
import { useStores } from '@/stores/useStores';
import type { StackNavigation } from '@/types/navigation';
import type { PaymentChoice } from '@/types/payment';
import type { PaymentFormParams } from '@/types/routes/payment';

/** How every entry screen ends: on to the change screen for a placed order, otherwise back to its opener. */
export function useMethodEntry({ data, isChangePaymentMethod, source, order }: PaymentFormParams) {
  const navigation = useNavigation<StackNavigation>();
  const { payment } = useStores().checkoutStore;

  function leave() {
    // A second tap, or a card saved after the user left, must not close another screen.
    if (!navigation.isFocused()) return;
    Keyboard.dismiss();
    if (isChangePaymentMethod) navigation.push('ChangePaymentMethodScreen', { source, order });
    else navigation.goBack();
  }

  function confirm(fields: Partial<PaymentChoice> = {}) {
    payment.setCheckoutPaymentMethod({ ...choiceOf(data), ...fields });
    payment.setPaymentMethod(fields.phone_no ? { ...data, phone_no: fields.phone_no } : data);
    leave();
  }

  return { confirm, leave };
}
