import { useNavigation } from '@react-navigation/native';
import { useHeldRecord } from '@/hooks/useHeldRecord';
import { useStores } from '@/stores/useStores';
import type { StackNavigation } from '@/types/navigation';

/** The product under review, null while it loads. One that cannot be had ends on the not-found page. */
export function useReviewedProduct(id: string | number) {
  const navigation = useNavigation<StackNavigation>();
  const { draft } = useStores().reviewStore;

  async function load() {
    const outcome = await draft.getProductDetailData(id);
    const isMissing = outcome.status === 'rejected' || (outcome.status === 'fulfilled' && !outcome.data);
    if (isMissing && navigation.isFocused()) navigation.replace('NotFound404Screen');
  }

  return useHeldRecord({
    id,
    held: draft.getProductDetailResponse,
    isOwn: (product) => String(product.id) === String(id) || product._id === id,
    load,
  });
}
