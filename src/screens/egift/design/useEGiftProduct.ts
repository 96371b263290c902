import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { insiderVisitProductDetailPage } from '@/analytics/insiderTracking/browsing';
import { useProductView } from '@/hooks/useProductView';
import { useStableCallback } from '@/hooks/useStableCallback';
import { useStores } from '@/stores/useStores';
import type { ScreenProps } from '@/types/navigation';
import type { Product } from '@/types/product';
import type { ProductPageParams } from '@/types/routes/product';
import { isVietnam } from '@/utils/session';

/** The card on offer, loaded and reported at every focus. */
export function useEGiftProduct(params: ProductPageParams) {
  const navigation = useNavigation<ScreenProps<'ProductDetailEGiftStepOneScreen'>['navigation']>();
  const detail = useStores().shopStore.product;
  const reportView = useProductView(params);
  const [loaded, setLoaded] = useState<{ slug: string; product: Product }>();

  const load = useStableCallback(async (slug: string) => {
    const outcome = await detail.getDetailProductsV3Data({ slug });
    const product = outcome.status === 'fulfilled' && outcome.data;
    if (!product) return;
    setLoaded({ slug, product });
    if (!navigation.isFocused()) return;
    if (params.isNoTitle) navigation.setParams({ title: product.name || 'Product Detail' });
    reportView(product);
    insiderVisitProductDetailPage(product, isVietnam());
  });
  useFocusEffect(useCallback(() => void load(params.slug), [load, params.slug]));

  return {
    // The store's is dropped with each load, and is the product page's as well.
    product: loaded?.slug === params.slug ? loaded.product : null,
    isLoading: detail.heldSlug !== params.slug || detail.getDetailProductsV3Loading,
    retry: () => load(params.slug),
  };
}
