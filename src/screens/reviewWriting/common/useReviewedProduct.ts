import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useWhileMissing } from '@/hooks/useWhileMissing';
import { useStores } from '@/stores/useStores';
import type { StackNavigation } from '@/types/navigation';
import type { Product } from '@/types/product';
import { isRefusal } from '@/utils/failure';

/**
 * The product under review, null until it has loaded. One that the back end does not have ends on the not-found
 * page; after any other failure there is a `retry`.
 */
export function useReviewedProduct(id: string | number) {
  const navigation = useNavigation<StackNavigation>();
  const { draft } = useStores().reviewStore;
  const [loaded, setLoaded] = useState<{ id: string | number; product: Product }>();
  const [hasFailed, setFailed] = useState(false);
  const product = loaded?.id === id ? loaded.product : null;

  async function load() {
    setFailed(false);
    const outcome = await draft.getProductDetailData(id);
    if (outcome.status === 'fulfilled' && outcome.data) setLoaded({ id, product: outcome.data });
    else if (outcome.status === 'rejected' && !isRefusal(outcome.failure)) setFailed(true);
    else if (outcome.status !== 'ignored' && navigation.isFocused()) navigation.replace('NotFound404Screen');
  }
  useWhileMissing(product !== null, load);

  return { product, retry: hasFailed ? load : undefined };
}
