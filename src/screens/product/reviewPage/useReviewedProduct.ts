import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { insiderVisitProductDetailPage } from '@/analytics/insiderTracking/browsing';
import { useProductView } from '@/hooks/useProductView';
import { useRemoval } from '@/hooks/useRemoval';
import { useStableCallback } from '@/hooks/useStableCallback';
import { afterInteractions } from '@/platform/afterInteractions';
import { useStores } from '@/stores/useStores';
import type { ListQuery } from '@/types/api';
import type { ScreenProps } from '@/types/navigation';
import type { Product, ProductCombination } from '@/types/product';
import { onlyVariant } from '@/utils/products';
import { isVietnam } from '@/utils/session';

export const reviewFlag = () => (isVietnam() ? 'is_active_in_review_vn' : 'is_active_in_review');

// A scan finds any product that still exists, open to reviews or not.
const SCANNED: ListQuery = {
  limit: 10,
  skip: 0,
  filter: {
    $and: [{ $or: [{ deleted_at: null }, { deleted_at: { $exists: false } }] }],
    name: { $ne: null },
  },
};

/** The page's product, fetched again at each focus, and the variant that the user has chosen. For an observer. */
export function useReviewedProduct({ route }: ScreenProps<'DetailProductReviewScreen'>) {
  const { id, isFromScan } = route.params;
  const { reviewStore, availableStoreList } = useStores();
  const { productPage } = reviewStore;
  const reportView = useProductView();
  // The route's `id` may be a slug, so the page learns from its own answer which product is its own.
  const [ownId, setOwnId] = useState<number>();
  const [hasFailed, setFailed] = useState(false);
  const [pickedId, setPickedId] = useState<string>();

  const held = productPage.getDetailProductReviewResponse;
  const product = held && held.id === ownId ? held : null;

  function report(viewed: Product, combination?: ProductCombination) {
    reportView(viewed, combination);
    insiderVisitProductDetailPage(viewed, isVietnam(), combination);
  }

  const load = useStableCallback(async () => {
    setFailed(false);
    availableStoreList.availability.resetStoreStatus();
    const params = isFromScan ? SCANNED : { filter: { [reviewFlag()]: true, is_review: true } };
    const outcome = await productPage.getDetailProductReviewData({ id, params });
    if (outcome.status === 'ignored') return;
    if (outcome.status === 'rejected' || !outcome.data) return setFailed(true);
    setOwnId(outcome.data.id);
    report(outcome.data, outcome.data.default_combination);
  });

  useFocusEffect(useCallback(() => afterInteractions(load), [load]));
  useRemoval(productPage.resetDetailProductReview);

  function pick(combination: ProductCombination) {
    setPickedId(combination._id);
    if (product) report(product, combination);
  }

  const chosen = product
    ? (onlyVariant(product) ?? product.combinations?.find(({ _id }) => _id === pickedId))
    : undefined;
  return { product, chosen, pick, hasFailed, retry: load };
}
