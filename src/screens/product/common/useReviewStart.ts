import { useNavigation } from '@react-navigation/native';
import { useSignInGate } from '@/hooks/useSignInGate';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import type { Product, ProductCombination } from '@/types/product';

/** The steps from which each page puts together its own way into writing a review. */
export function useReviewStart({ id }: Pick<Product, 'id'>) {
  const navigation = useNavigation();
  const { reviewStore } = useStores();
  const whenSignedIn = useSignInGate();

  return {
    asMember: (start: () => void) => whenSignedIn(start, {}),
    chooseVariant: () => navigation.navigate('CombinationScreen', { id, title: t('Select Combination') }),
    rate(combination: ProductCombination | undefined, source = 'DetailProductReviewScreen') {
      reviewStore.startReview({ attributes: combination?.attributes, combination, id });
      navigation.navigate('GiveRatingScreen', { id, source });
    },
  };
}
