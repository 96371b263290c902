import type { TextKey } from '@/i18n';
import type { ApiFailure } from '@/types/api';
import type { ReviewSubmitError } from '@/types/review';

export const REFUSAL_ALERTS: Record<ReviewSubmitError, TextKey> = {
  DUPLICATE_REVIEW_CONTENT: 'DUPLICATE_REVIEW_ALERT',
  CREATE_REVIEW_FAILED: 'CREATE_REVIEW_FAILED',
  ERR_EXCEED_MAX_LIMIT: 'MAX_LIMIT_REVIEW',
  BLOCKED_REVIEW_ALERT: 'BLOCKED_REVIEW_ALERT',
};

// The back end tells these two apart only by their sentence.
const CODE_OF_MESSAGE = new Map<string | undefined, ReviewSubmitError>([
  ['Hai, review kamu terdeteksi mengandung spam. Coba cek kembali review kamu.', 'CREATE_REVIEW_FAILED'],
  ['Hai, kamu gagal mengirim review sebanyak 3x. Coba lagi dalam satu jam.', 'BLOCKED_REVIEW_ALERT'],
]);

export const refusalCode = ({ message, errorCode }: ApiFailure) => CODE_OF_MESSAGE.get(message) ?? errorCode;

export const hasAlert = (code: string | undefined): code is ReviewSubmitError =>
  code !== undefined && Object.hasOwn(REFUSAL_ALERTS, code);
