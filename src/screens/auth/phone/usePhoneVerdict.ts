import { useRef, useState } from 'react';
import { t } from '@/i18n';
import { NUMBER_IS_FREE } from '@/stores/auth/messages';
import { useStores } from '@/stores/useStores';

/** What the back end says of the number in a form; a verdict on any other number does not count. For an observer. */
export function usePhoneVerdict(number: string, source: 'register' | 'otp') {
  const { phoneCheck } = useStores().authStore;
  const [checkedNumber, setCheckedNumber] = useState<string>();
  const lastAsked = useRef<string>(undefined);

  async function check(phone_no: string, phone_code?: string) {
    const asked = `${phone_code} ${phone_no}`;
    // Asking again would blank the hint, and with it the link that is being pressed.
    if (!phone_no || asked === lastAsked.current) return;
    lastAsked.current = asked;
    setCheckedNumber(phone_no);
    const { failed } = await phoneCheck.checkPhoneNumber({
      data: { filter: { phone_no, phone_code, is_new_response: true } },
      withToast: false,
      source,
    });
    if (failed) lastAsked.current = undefined;
  }

  const applies = checkedNumber === number;
  const { isErrorMessage, isGreenText, isRegisteredOffline, isCheckPhoneNumberLoading } = phoneCheck;
  return {
    check,
    isChecking: applies && isCheckPhoneNumberLoading,
    /** Why the number cannot be used; empty when it can. */
    objection: applies && isErrorMessage && isErrorMessage !== NUMBER_IS_FREE ? t(isErrorMessage) : '',
    isInStoreAccount: applies && isGreenText && isRegisteredOffline,
  };
}
