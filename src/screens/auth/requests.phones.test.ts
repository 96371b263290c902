import { Platform } from 'react-native';
import { registrationRequest } from './register/registrationRequest';
import { activation, isPasswordReset, resendRequest, verification } from './verification/codeRequests';

test('a registration names its market and system, and leaves out an empty referral code', () => {
  const entries = {
    email: 'nina@kivo.example',
    first_name: 'Nina',
    last_name: 'Ayu',
    gender: 'Male',
    password: 'Secret123',
    number: '81355500001',
    phone_code: '+62',
    user_name: 'ninaayu',
    referral_code: '',
  } as const;
  const request = registrationRequest(entries, false);

  expect(request).toMatchObject({
    phone_no: '+6281355500001',
    salute: 'Mr',
    acquisition_source: `kivo-${Platform.OS}`,
  });
  expect(request).not.toHaveProperty('referral_code');
  expect(registrationRequest(entries, true).acquisition_source).toBe(`tavrine-vn-${Platform.OS}`);
});

test('what an abandoned reset left behind does not turn another verification into one', () => {
  const leftBehind = { isForgotPassword: true, phoneNumber: '81200000001', countryCode: '+62' };
  expect(
    ['ForgotPasswordScreen', 'RegisterScreen', 'guardian-email'].map((source) =>
      isPasswordReset(leftBehind, source),
    ),
  ).toEqual([true, false, false]);
});

test('a code is resent to, and checked against, whoever got the first one', () => {
  const guardian = { method: 'email', source: 'guardian-email', email: 'ibu@kivo.example' } as const;
  const toGuardian = { entity: 'email', mode: 'email', email: guardian.email, is_guardian_otp: true };
  expect(resendRequest(guardian)).toEqual(toGuardian);
  expect(verification(guardian, '123456')).toEqual({ ...toGuardian, code: '123456' });

  const otpParam = { entity: 'phone_no', mode: 'sms', phone_no: '812', user_id: 'rina' } as const;
  const inStore = {
    method: 'sms',
    mode: 'activate_account',
    phone: '812',
    user_id: 'rina',
    otpParam,
  } as const;
  expect(resendRequest(inStore)).toEqual(otpParam);
  expect(activation(inStore, '123456')).toEqual({ ...otpParam, code: '123456', entity_value: '812' });
});
