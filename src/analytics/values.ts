import { isVietnam } from '@/utils/session';

/** A missing value is reported as the empty text. */
export const asText = (value: string | number | null | undefined) => String(value ?? '');

/** A missing or unreadable amount is reported as 0. */
export const asAmount = (value: string | number | null | undefined) => Number(value) || 0;

export const currencyCode = (vietnam = isVietnam()) => (vietnam ? 'VND' : 'IDR');
