import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { branchEventViewItem } from '@/analytics/branchEvents/product';
import { insiderVisitProductDetailPage } from '@/analytics/insiderTracking/browsing';
import { useHeldRecord } from '@/hooks/useHeldRecord';
import { useProductView } from '@/hooks/useProductView';
import { useRemoval } from '@/hooks/useRemoval';
import { useStableCallback } from '@/hooks/useStableCallback';
import type { Outcome } from '@/stores/core/request';
import { useStores } from '@/stores/useStores';
import type { ScreenProps } from '@/types/navigation';
import type { Product } from '@/types/product';
import { isRecord } from '@/utils/records';
import { isVietnam } from '@/utils/session';

function isNotFound(outcome?: Outcome<unknown>) {
  if (outcome?.status !== 'rejected') return false;
  const { status, data } = outcome.failure;
  return status === 404 || (isRecord(data) && data.statusCode === 404);
}

/** The page's product, for an observer: null until it and its brand have been answered. */
export function useProductDetail({ route: { params }, navigation }: ScreenProps<'ProductDetailScreen'>) {
  const { shopStore, reviewStore, availableStoreList } = useStores();
  const { product: detail, productExtras: extras } = shopStore;
  const { slug } = params;
  const reportView = useProductView(params);
  const [loaded, setLoaded] = useState<Product>();
  const [hasFailed, setFailed] = useState(false);

  // `replace` takes whichever screen is on top. A page that was covered meanwhile asks again on its next focus.
  function giveWayToNotFound() {
    if (navigation.isFocused()) navigation.replace('NotFound404Screen');
  }

  async function welcome(product: Product) {
    const productId = product.id;
    if (params.isNoTitle || !params.title) navigation.setParams({ title: product.name || 'Product' });

    const brandSlug = product.brand?.slug;
    const brand = brandSlug ? extras.getBrandDetailCatalogData({ slug: brandSlug }) : undefined;
    void extras.getSpecialVoucherData({ productId });
    void reviewStore.counts.getProductExpertReviewCount(productId);
    if (product.classification === 'sellable_products')
      void extras.getProductCatalogBundleData({ productId });

    const viewed = product.combinations?.[0] ?? product.default_combination;
    reportView(product, viewed);
    insiderVisitProductDetailPage(product, isVietnam(), viewed);
    branchEventViewItem(product);

    // Only a brand that no longer exists withholds the product; the page needs nothing from its record.
    if (isNotFound(await brand)) giveWayToNotFound();
    else if (detail.getDetailProductsV3Response === product) setLoaded(product);
    extras.resetBrandDetailCatalogError();
  }

  const handleInitFetch = useStableCallback(async () => {
    setFailed(false);
    availableStoreList.availability.resetStoreStatus();
    extras.resetProductExtras();
    const outcome = await detail.getDetailProductsV3Data({ slug });
    if (outcome.status === 'ignored' || detail.heldSlug !== slug) return;
    if (isNotFound(outcome)) giveWayToNotFound();
    else if (outcome.status === 'fulfilled' && outcome.data) await welcome(outcome.data);
    else setFailed(true);
  });

  const product = useHeldRecord({
    id: slug,
    held: detail.getDetailProductsV3Response,
    isOwn: (held) => held === loaded,
    load: handleInitFetch,
  });

  const refreshAfterReview = useStableCallback(() => {
    if (!reviewStore.signals.shouldRefetch) return;
    reviewStore.signals.setShouldRefetch(false);
    // Without its product the page is loading it already.
    if (product) void handleInitFetch();
    if (params.product_id) void reviewStore.counts.getTotalReviewCount(params.product_id);
  });
  useFocusEffect(useCallback(() => refreshAfterReview(), [refreshAfterReview]));

  useRemoval(() => {
    if (detail.heldSlug === slug) detail.resetProductV3Data();
  });

  function retry() {
    detail.resetErrorPdp();
    void handleInitFetch();
  }

  return { product, hasFailed, retry };
}
