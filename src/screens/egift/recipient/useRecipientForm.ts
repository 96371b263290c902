import { useState } from 'react';
import type { EGiftDelivery } from '@/types/routes/egift';
import { emailReceiverErrorValidator, phoneNumberValidator } from './recipientRules';

/** The entries as typed. `delivery` is null until they are complete and sound. */
export function useRecipientForm() {
  const [entries, setEntries] = useState<Partial<EGiftDelivery>>({});
  const { senderName, nameReceiver, emailReceiver, phoneReceiver = '', message, selectedDate } = entries;
  const emailError = emailReceiver === undefined ? '' : emailReceiverErrorValidator(emailReceiver);
  const phoneError = phoneNumberValidator(phoneReceiver);

  const delivery: EGiftDelivery | null =
    senderName && nameReceiver && emailReceiver && message && selectedDate && !emailError && !phoneError
      ? { senderName, nameReceiver, emailReceiver, phoneReceiver, message, selectedDate }
      : null;

  const change = (changed: Partial<EGiftDelivery>) => setEntries((last) => ({ ...last, ...changed }));
  return { entries, emailError, phoneError, delivery, change };
}
