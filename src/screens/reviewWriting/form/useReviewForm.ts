import { useEffect, useState } from 'react';
import { useStores } from '@/stores/useStores';
import type { ReviewForm } from '@/types/review';
import { validatorLength } from '@/utils/validators';
import { ESTIMATED_USED_PRODUCT } from './answers';

export const MIN_LENGTH = 150;
const MAX_LENGTH = { member: 500, expert: 1000 };

/** The text and the answers. `form` is null until they can be published. */
export function useReviewForm(isEditReview = false) {
  const { reviewStore, authStore } = useStores();
  const { draft } = reviewStore;
  // Taken once: the store forgets the review as soon as its edit is saved.
  const [edited] = useState(isEditReview ? draft.editReviewData : null);
  const [values, setValues] = useState({
    duration_of_used: edited ? edited.duration_of_used : ESTIMATED_USED_PRODUCT[0],
    is_repurchase: edited?.is_repurchase,
    is_recommended: edited?.is_recommended,
    details: edited?.details ?? '',
  });

  useEffect(() => {
    draft.setEditReviewPhotos(edited?.images?.map(({ name }) => name) ?? []);
  }, [draft, edited]);

  const isExpert = Boolean(authStore.user?.is_expert_reviewer);
  const { duration_of_used, is_repurchase, is_recommended, details } = values;
  const length = validatorLength(details, MIN_LENGTH, isExpert ? MAX_LENGTH.expert : MAX_LENGTH.member);
  const form: ReviewForm | null =
    duration_of_used && is_repurchase && is_recommended && length.lengthValid
      ? { duration_of_used, is_repurchase, is_recommended, details }
      : null;

  const change = (changed: Partial<ReviewForm>) => setValues((last) => ({ ...last, ...changed }));
  return { editedId: edited?._id, isExpert, values, length, form, change };
}
