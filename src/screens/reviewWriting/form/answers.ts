import type { TextKey } from '@/i18n';
import type { ReviewForm, UsageDuration } from '@/types/review';

export interface Answer<Value> {
  value: Value;
  label: TextKey;
}

/** Each is its own translation key. */
export const ESTIMATED_USED_PRODUCT = [
  'Less than 1 Week',
  '1 Week - 1 Month',
  '1 - 3 Months',
  '3 - 6 Months',
  '6 Months - 1 Year',
  'More than 1 Year',
] as const satisfies UsageDuration[];

export const WILL_RECOMMEND: Answer<ReviewForm['is_recommended']>[] = [
  { value: 'yes', label: 'Yes absolutely!' },
  { value: 'no', label: 'No' },
];

export const WILL_REPURCHASE: Answer<ReviewForm['is_repurchase']>[] = [
  { value: 'yes', label: 'Yes' },
  { value: 'no', label: 'No' },
  { value: 'maybe', label: 'Maybe' },
];
