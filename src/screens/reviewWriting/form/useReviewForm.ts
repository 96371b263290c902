import { useInheritedTopic } from '@/hooks/useOwnTopic';
import { useStores } from '@/stores/useStores';
import type { ReviewForm } from '@/types/review';
import { validatorLength } from '@/utils/validators';
import { ESTIMATED_USED_PRODUCT } from './answers';

export const MIN_LENGTH = 150;
const MAX_LENGTH = { member: 500, expert: 1000 };

/** The draft with its text and answers. `form` is null until it can be published. For an observer. */
export function useReviewForm() {
  const { reviewStore, authStore } = useStores();
  const draft = useInheritedTopic(reviewStore, 'draft');
  const values = { duration_of_used: ESTIMATED_USED_PRODUCT[0], ...draft.form };

  const isExpert = Boolean(authStore.user?.is_expert_reviewer);
  const { duration_of_used, is_repurchase, is_recommended, details = '' } = values;
  const length = validatorLength(details, MIN_LENGTH, isExpert ? MAX_LENGTH.expert : MAX_LENGTH.member);
  const form: ReviewForm | null =
    duration_of_used && is_repurchase && is_recommended && length.lengthValid
      ? { duration_of_used, is_repurchase, is_recommended, details }
      : null;

  return { draft, isExpert, values, length, form };
}
