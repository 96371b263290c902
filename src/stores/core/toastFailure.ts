import type { ApiFailure } from '@/types/api';
import { failureText } from '@/utils/failure';
import { showErrorToast } from '@/utils/toast';

/** Says that a change failed, also when no answer came. */
export function toastFailure(failure: ApiFailure) {
  showErrorToast(failureText(failure));
}
