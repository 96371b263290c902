import { useState } from 'react';
import { useCallingCode } from '@/components';
import { regionalLengthMessage } from '@/components/account/phone/phoneRules';
import { usePhoneVerdict } from '../phone/usePhoneVerdict';

const CHECKED_FROM_DIGIT = 9;

export function useRegistrationPhone() {
  const [number, setNumber] = useState('');
  const [isHintOn, setIsHintOn] = useState(false);
  const verdict = usePhoneVerdict(number, 'register');
  const callingCode = useCallingCode(({ phone_code }) => verdict.check(number, phone_code));
  const { phone_code } = callingCode.country;

  function check(digits: string) {
    setIsHintOn(true);
    void verdict.check(digits, phone_code);
  }

  function change(digits: string) {
    setNumber(digits);
    if (digits.length >= CHECKED_FROM_DIGIT) check(digits);
  }

  const lengthMessage = regionalLengthMessage(number, phone_code);
  const problem = lengthMessage || verdict.objection;
  return {
    number,
    callingCode,
    change,
    leave: () => check(number),
    isAcceptable: !problem,
    hint: {
      text: isHintOn ? problem : '',
      isChecking: verdict.isChecking,
      isInStoreAccount: verdict.isInStoreAccount && !lengthMessage,
    },
  };
}
