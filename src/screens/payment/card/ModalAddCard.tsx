import type { Ref } from 'react';
import { BaseModal, type SheetHandle, Spacer } from '@/components';
import type { PaymentMethod } from '@/types/payment';
import { CardEntryForm } from './CardEntryForm';

interface ModalAddCardProps {
  paymentMethodData: PaymentMethod;
  modalVisible: Ref<SheetHandle>;
  onClose: () => void;
  onSuccessAdd?: () => void;
  hideSaveCard?: boolean;
  onManageCard?: boolean;
}

export function ModalAddCard({ paymentMethodData, modalVisible, onSuccessAdd, ...form }: ModalAddCardProps) {
  return (
    <BaseModal
      innerRef={modalVisible}
      enableDynamicSizing
      scrollable
      keyboardShouldPersistTaps="handled"
      headerParams={{ title: form.hideSaveCard ? 'USE ANOTHER CARD' : 'ADD NEW CARD' }}
      onClose={form.onClose}
    >
      <CardEntryForm {...form} modal paymentData={paymentMethodData} onAdd={onSuccessAdd} />
      <Spacer bottomSafeAreaHeight />
    </BaseModal>
  );
}
