import { useNavigation } from '@react-navigation/native';
import { useSignInGate } from '@/hooks/useSignInGate';
import { useStores } from '@/stores/useStores';
import type { Product } from '@/types/product';

/** Starts a member's review of a product: at the rating step, or at the variant when there is one to choose. */
export function useAddReview() {
  const navigation = useNavigation();
  const whenSignedIn = useSignInGate();
  const { reviewStore } = useStores();

  return ({ id, combinations = [] }: Pick<Product, 'id' | 'combinations'>) =>
    whenSignedIn(() => {
      const [combination, another] = combinations;
      if (!combination || another) return navigation.navigate('CombinationScreen', { id });
      reviewStore.startReview({ id, combination, attributes: combination.attributes });
      navigation.navigate('GiveRatingScreen', { id, source: 'DetailProductScreen' });
    });
}
