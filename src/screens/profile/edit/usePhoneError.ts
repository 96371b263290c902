import { useState } from 'react';
import { envConfig } from '@/config/envConfig';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import type { UserProfile } from '@/types/profile';
import { localNumberIn } from '@/utils/phone';
import { isVietnam } from '@/utils/session';
import { textLengthValidator } from '@/utils/validators';

const takenMessage = () =>
  isVietnam()
    ? t('Phone Number has been registered')
    : `Phone number already registered in KIVO. Please contact ${envConfig.SUPPORT_EMAIL_ID}`;

/** What is wrong with the typed number. Only the check of the text that the field still holds counts. */
export function usePhoneError(number: string, { phone_no: ownNumber, phone_code }: UserProfile) {
  const { phoneCheck } = useStores().authStore;
  const [typed, setTyped] = useState<string>();
  const [taken, setTaken] = useState<string[]>([]);
  const lengthError = (digits: string) =>
    textLengthValidator(digits, 9, 14, 'Nomor Handphone %s angka').message;

  async function check(phone_no: string) {
    setTyped(phone_no);
    if (lengthError(phone_no) || phone_no === localNumberIn(ownNumber ?? '', phone_code)) return;
    const { error_code } = await phoneCheck.checkPhoneNumber({
      data: { filter: { phone_no, phone_code } },
      withToast: false,
    });
    if (error_code === 'ALREADY_TAKEN') setTaken((known) => [...known, phone_no]);
  }

  const error = typed === number ? lengthError(number) || (taken.includes(number) ? takenMessage() : '') : '';
  return { error, check };
}
