import { useEffect, useState } from 'react';
import { useCallingCode } from '@/components';
import { lengthMessage } from '@/components/account/phone/phoneRules';
import { useStableCallback } from '@/hooks/useStableCallback';
import { usePhoneVerdict } from '../phone/usePhoneVerdict';

export function useCompletionPhone(inStore: boolean, accountNumber = '') {
  const [number, setNumber] = useState(accountNumber);
  const [isHintOn, setIsHintOn] = useState(accountNumber !== '');
  const callingCode = useCallingCode();
  const { check, isChecking, objection, isInStoreAccount } = usePhoneVerdict(
    number,
    inStore ? 'otp' : 'register',
  );

  const checkAccountNumber = useStableCallback(() => void check(accountNumber));
  useEffect(checkAccountNumber, [checkAccountNumber]);

  const message = isChecking ? 'Checking ...' : objection || lengthMessage(number);
  return {
    number,
    callingCode,
    change: setNumber,
    enter: () => setIsHintOn(false),
    verifyPhoneNumber() {
      setIsHintOn(true);
      void check(number, callingCode.country.phone_code);
    },
    isAcceptable: number !== '' && !objection,
    hint: { text: isHintOn ? message : '', isChecking, isInStoreAccount },
  };
}
