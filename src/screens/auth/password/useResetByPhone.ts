import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useCallingCode } from '@/components';
import { useStores } from '@/stores/useStores';
import { GENERIC_FAILURE } from '@/utils/failure';
import { showErrorToast } from '@/utils/toast';

const SOURCE = 'ForgotPasswordScreen';

export function useResetByPhone() {
  const navigation = useNavigation();
  const { otp, phoneCheck } = useStores().authStore;
  const [number, setNumber] = useState('');
  const callingCode = useCallingCode();

  // A reset lasts exactly as long as its screen, so that no later verification is taken for one.
  useEffect(() => {
    otp.resetAccountVerifyData();
    return otp.resetAccountVerifyData;
  }, [otp]);

  async function send() {
    const { phone_code } = callingCode.country;
    const { failed } = await phoneCheck.checkPhoneNumber({
      data: { filter: { phone_no: number, phone_code } },
      source: SOURCE,
      onSuccess() {
        if (!navigation.isFocused()) return;
        otp.setForgotPassword(true);
        otp.setPhoneNumber(number);
        otp.setCountryCode(phone_code);
        navigation.navigate('VerifyAccountScreen', { source: SOURCE });
      },
    });
    if (failed) showErrorToast(GENERIC_FAILURE);
  }

  return {
    number,
    change: setNumber,
    callingCode,
    isBusy: phoneCheck.isCheckPhoneNumberLoading,
    send,
  };
}
