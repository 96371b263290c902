import type { ApiFailure } from '@/types/api';
import { showErrorToast } from '@/utils/toast';

export function toastServerMessage({ message }: ApiFailure) {
  if (message) showErrorToast(message);
}
