import { publicApiService } from '@/services/publicApi';
import type { ForgotPasswordRequest, PasswordReset as NewPassword } from '@/types/auth';
import { failureText } from '@/utils/failure';
import { showErrorToast, showFailure } from '@/utils/toast';
import { request, submit } from '../core/request';
import { makeTopic } from '../core/topic';
import { confirmed } from './confirmed';
import { NEW_PASSWORD_MESSAGES } from './messages';
import { CHECK_TOAST } from './toastPosition';

interface Step<Body> {
  data: Body;
  onSuccess: () => void;
}

interface ResetOptions extends Step<NewPassword> {
  onExpired: () => void;
  onFailed: (message: string) => void;
}

export class PasswordReset {
  requestCheckEmailLoading = false;
  requestForgotPasswordLoading = false;
  isGettingForgotPasswordOtp = false;
  /** Its `user_id` goes with the code and with the new password. */
  forgotPasswordResponse: { user_id?: string } | null = null;
  isResetPasswordLoading = false;

  constructor() {
    makeTopic(this);
  }

  checkEmail({ data, onSuccess }: Step<{ email: string }>) {
    return request(this, 'requestCheckEmail', () => publicApiService.checkEmail(data), {
      onSuccess: (account) =>
        account ? onSuccess() : showErrorToast('Email is not registered', CHECK_TOAST),
      onFailure: (failure) => showErrorToast(failureText(failure), CHECK_TOAST),
    });
  }

  forgotPassword({ data, onSuccess }: Step<ForgotPasswordRequest>) {
    return submit(this, 'requestForgotPassword', () => publicApiService.forgotPassword(data), {
      select: confirmed,
      onSuccess: () => onSuccess(),
      onFailure: showFailure,
    });
  }

  getForgotPasswordOtp({ data, onSuccess }: Step<ForgotPasswordRequest>) {
    const fields = { loading: 'isGettingForgotPasswordOtp', response: 'forgotPasswordResponse' } as const;
    return submit(this, fields, () => publicApiService.getForgotPasswordOtp(data), {
      select: confirmed,
      onSuccess: () => onSuccess(),
      onFailure: showFailure,
    });
  }

  resetPasword({ data, onSuccess, onExpired, onFailed }: ResetOptions) {
    return submit(this, 'isResetPassword', () => publicApiService.resetPasword(data), {
      select: confirmed,
      onSuccess: () => onSuccess(),
      onFailure: (failure) => {
        if (failure.errorCode === 'SESSION_EXPIRED') onExpired();
        else onFailed(NEW_PASSWORD_MESSAGES.get(failure.errorCode) ?? failureText(failure));
      },
    });
  }
}
