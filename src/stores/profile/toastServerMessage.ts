import type { ApiFailure } from '@/types/api';
import { failureText } from '@/utils/failure';
import { showErrorToast } from '@/utils/toast';

export function toastServerMessage({ message }: ApiFailure) {
  if (message) showErrorToast(message);
}

/** Says that a change failed, also when no answer came. */
export function toastFailure(failure: ApiFailure) {
  showErrorToast(failureText(failure));
}
