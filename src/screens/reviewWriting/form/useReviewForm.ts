import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStores } from '@/stores/useStores';
import type { ReviewForm } from '@/types/review';
import { validatorLength } from '@/utils/validators';
import { ESTIMATED_USED_PRODUCT } from './answers';

export const MIN_LENGTH = 150;
const MAX_LENGTH = { member: 500, expert: 1000 };

/** The text, the answers and the kept photos. `form` is null until it can be published. */
export function useReviewForm(isEditReview = false) {
  const { reviewStore, authStore } = useStores();
  const { draft } = reviewStore;
  // The store forgets the review as soon as it is saved, and another one may be under way in another tab.
  const [review] = useState(draft.settled);
  const edited = isEditReview ? review.editReviewData : null;
  const [kept, setKept] = useState(() => edited?.images?.map(({ name }) => name) ?? []);
  const [values, setValues] = useState({
    duration_of_used: edited ? edited.duration_of_used : ESTIMATED_USED_PRODUCT[0],
    is_repurchase: edited?.is_repurchase,
    is_recommended: edited?.is_recommended,
    details: edited?.details ?? '',
  });

  useFocusEffect(useCallback(() => draft.putBack(review), [draft, review]));
  useFocusEffect(useCallback(() => draft.setEditReviewPhotos(kept), [draft, kept]));

  const isExpert = Boolean(authStore.user?.is_expert_reviewer);
  const { duration_of_used, is_repurchase, is_recommended, details } = values;
  const length = validatorLength(details, MIN_LENGTH, isExpert ? MAX_LENGTH.expert : MAX_LENGTH.member);
  const form: ReviewForm | null =
    duration_of_used && is_repurchase && is_recommended && length.lengthValid
      ? { duration_of_used, is_repurchase, is_recommended, details }
      : null;

  const change = (changed: Partial<ReviewForm>) => setValues((last) => ({ ...last, ...changed }));
  return { editedId: edited?._id, isExpert, values, kept, length, form, change, setKept };
}
