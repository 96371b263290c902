import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useWhileMissing } from '@/hooks/useWhileMissing';
import { useStores } from '@/stores/useStores';
import type { StackNavigation } from '@/types/navigation';
import type { Product } from '@/types/product';

/** The product under review, null while it loads. One that cannot be had ends on the not-found page. */
export function useReviewedProduct(id: string | number) {
  const navigation = useNavigation<StackNavigation>();
  const { draft } = useStores().reviewStore;
  const [loaded, setLoaded] = useState<{ id: string | number; product: Product }>();
  const own = loaded?.id === id ? loaded.product : null;

  useWhileMissing(own !== null, async () => {
    const outcome = await draft.getProductDetailData(id);
    if (outcome.status === 'fulfilled' && outcome.data) setLoaded({ id, product: outcome.data });
    else if (outcome.status !== 'ignored' && navigation.isFocused()) navigation.replace('NotFound404Screen');
  });

  return own;
}
