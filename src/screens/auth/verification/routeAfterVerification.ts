import type { Navigation } from '@/types/navigation';
import { openProfileEdit, returnTo } from '../common/flowEnds';
import type { CodeParams } from './codeRequests';

export function routeAfterVerification(navigation: Navigation, { source, method, otpParam }: CodeParams) {
  switch (source) {
    case 'RegisterScreen':
      return openProfileEdit(navigation, { source: 'CompleteProfile' });
    case 'ProfileEditScreen':
      return returnTo(navigation, source, {
        is_verified_phone: method !== 'email',
        is_verified_email: method === 'email',
        new_phone_no: otpParam?.phone_no ?? null,
        new_phone_code: otpParam?.phone_code ?? null,
      });
    case 'BagScreen':
      return returnTo(navigation, source, { source: 'VerifyAccountScreen' });
    case 'guardian-email':
    case undefined:
      return navigation.goBack();
    default:
      return returnTo(navigation, source);
  }
}
