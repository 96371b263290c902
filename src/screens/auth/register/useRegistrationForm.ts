import { useEffect, useState } from 'react';
import { useUserNameField } from '@/components';
import { passes, passwordRule } from '@/components/account/fields/fieldRules';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { isVietnam } from '@/utils/session';
import { resetToShopHome } from '@/utils/shopHome';
import { useAgeConsent } from '../age/useAgeConsent';
import type { Gender } from '../common/accountFields';
import { useEmailField } from '../fields/useEmailField';
import { registrationRequest } from './registrationRequest';
import { useRegistrationPhone } from './useRegistrationPhone';
import { NO_CONSENTS } from './VietnamConsents';

const MODAL_CLOSE_MS = 300;
const SHORTEST_NAME_TO_SUGGEST_FROM = 4;

export function useRegistrationForm(referralCode = '') {
  const navigation = useRootNavigation();
  const [values, setValues] = useState({
    first_name: '',
    last_name: '',
    password: '',
    referral_code: referralCode,
  });
  // An invitation also reaches a form that is being filled in.
  useEffect(() => {
    if (referralCode) setValues((held) => ({ ...held, referral_code: referralCode }));
  }, [referralCode]);
  const [gender, setGender] = useState<Gender>('Female');
  const [consents, setConsents] = useState(NO_CONSENTS);
  const age = useAgeConsent({
    onUnderAge: () => setTimeout(() => resetToShopHome(navigation), MODAL_CLOSE_MS),
    clearsOnBack: true,
  });
  const userName = useUserNameField();
  const email = useEmailField(age.guardianEmail);
  const phone = useRegistrationPhone();

  const names = [values.first_name, values.last_name];
  const hasNames = names.every(Boolean);
  const candidate = hasNames ? names.join('').toLowerCase() : '';

  return {
    /** The `value` and `onChange` of a plain text field. */
    field: (name: keyof typeof values) => ({
      value: values[name],
      onChange: (text: string) => setValues((held) => ({ ...held, [name]: text })),
    }),
    leaveName() {
      if (names.every(({ length }) => length >= SHORTEST_NAME_TO_SUGGEST_FROM))
        userName.verifyUserName(candidate);
    },
    userName: { field: userName, candidate },
    email,
    age,
    phone,
    gender: { value: gender, onChange: setGender },
    consents: { value: consents, onChange: setConsents },
    canSubmit:
      hasNames &&
      userName.isAcceptable &&
      email.isAcceptable &&
      phone.isAcceptable &&
      passes(passwordRule(values.password)) &&
      (isVietnam() ? consents.marketing && consents.sharing : age.isSettled),
    request: () =>
      registrationRequest(
        {
          ...values,
          gender,
          email: email.value,
          user_name: userName.value,
          number: phone.number,
          phone_code: phone.callingCode.country.phone_code,
          consent: age.requestFields(),
        },
        isVietnam(),
      ),
  };
}
