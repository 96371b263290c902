import type { Outcome } from '@/stores/core/request';
import { showFailure, showSuccessToast } from '@/utils/toast';

/** Tells the user how the invitation went, and the caller whether it was sent. */
export function reportEmailInvitation(outcome: Outcome<unknown>) {
  if (outcome.status === 'fulfilled') showSuccessToast('GET_MEMBER_INVITE_EMAIL_TOAST_SUCCESS_TEXT');
  if (outcome.status === 'rejected') showFailure(outcome.failure);
  return outcome.status === 'fulfilled';
}
