import { CommonActions } from '@react-navigation/native';
import type { Navigation } from '@/types/navigation';
import { openProfileEdit } from '../common/flowEnds';
import type { CodeParams } from './codeRequests';

export function routeAfterVerification(navigation: Navigation, { source, method, otpParam }: CodeParams) {
  switch (source) {
    case 'RegisterScreen':
      return openProfileEdit(navigation, { source: 'CompleteProfile' });
    case 'ProfileEditScreen':
      return openProfileEdit(navigation, {
        is_verified_phone: method !== 'email',
        is_verified_email: method === 'email',
        new_phone_no: otpParam?.phone_no ?? null,
        new_phone_code: otpParam?.phone_code ?? null,
      });
    case 'BagScreen':
      return navigation.navigate('Shop', { screen: 'BagScreen', params: { source: 'VerifyAccountScreen' } });
    case 'guardian-email':
    case undefined:
      return navigation.goBack();
    default:
      // Merged, so that the screen keeps the parameters it was opened with.
      return navigation.dispatch(CommonActions.navigate(source, undefined, { merge: true }));
  }
}
