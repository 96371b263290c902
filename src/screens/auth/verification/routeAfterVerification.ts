import { CommonActions } from '@react-navigation/native';
import type { Navigation } from '@/types/navigation';
import { openProfileEdit } from '../common/flowEnds';
import type { CodeParams } from './codeRequests';

export function routeAfterVerification(navigation: Navigation, { source, method, otpParam }: CodeParams) {
  // To the page that asked, in its own tab. Merged, so that it keeps the parameters it was opened with.
  const returnTo = (route: string, params?: object) =>
    navigation.dispatch(CommonActions.navigate(route, params, { merge: true }));

  switch (source) {
    case 'RegisterScreen':
      return openProfileEdit(navigation, { source: 'CompleteProfile' });
    case 'ProfileEditScreen':
      return returnTo(source, {
        is_verified_phone: method !== 'email',
        is_verified_email: method === 'email',
        new_phone_no: otpParam?.phone_no ?? null,
        new_phone_code: otpParam?.phone_code ?? null,
      });
    case 'BagScreen':
      return returnTo(source, { source: 'VerifyAccountScreen' });
    case 'guardian-email':
    case undefined:
      return navigation.goBack();
    default:
      return returnTo(source);
  }
}
