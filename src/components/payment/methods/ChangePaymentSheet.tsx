import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import type { StackNavigation } from '@/types/navigation';
import type { Order } from '@/types/order';
import { ModalPaymentMethod } from './ModalPaymentMethod';

type ChangePaymentSheetProps = { order: Order } & Pick<
  ComponentProps<typeof ModalPaymentMethod>,
  'sheet' | 'source' | 'cartId' | 'showToast'
>;

/** The first step of changing an unpaid order's method. Every choice leads to the change screen. */
export function ChangePaymentSheet({ order, ...sheet }: ChangePaymentSheetProps) {
  const navigation = useNavigation<StackNavigation>();
  return (
    <ModalPaymentMethod
      showToast={order.voucher_bank_promo?.is_bank_promo}
      {...sheet}
      changedOrder={order}
      shipping={{ type: order.shipping?.delivery_type }}
      usedMethod={order.payment_method}
      onChangePayment={() => navigation.push('ChangePaymentMethodScreen', { source: sheet.source, order })}
    />
  );
}
