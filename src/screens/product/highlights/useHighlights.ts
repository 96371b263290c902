import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStableCallback } from '@/hooks/useStableCallback';
import { afterInteractions } from '@/platform/afterInteractions';
import { useStores } from '@/stores/useStores';

// The page's own content and its opening animation come first.
const HEAD_START_MS = 100;
const MOST_CARDS = 5;

/** A product's highlighted reviews, for an observer. The store holds one list for all stacked pages. */
export function useHighlights(productId: number) {
  const { productReviews, counts } = useStores().reviewStore;
  const wanted = `${productId} ${productReviews.refetchProductMostRecentReviews}`;
  const [requested, setRequested] = useState<string>();
  const isOwn = requested === wanted && productReviews.highlightedProductId === productId;

  const load = useStableCallback(() => {
    setRequested(wanted);
    void productReviews.getReviewData('most_relevant', productId);
    void counts.getAllTypeReviewCount(productId, {
      is_published: true,
      elastic_search: true,
      product_id: productId,
    });
  });

  useFocusEffect(
    useCallback(() => {
      if (isOwn) return;
      let cancel: (() => void) | undefined;
      const timer = setTimeout(() => {
        cancel = afterInteractions(load);
      }, HEAD_START_MS);
      return () => {
        clearTimeout(timer);
        cancel?.();
      };
    }, [isOwn, load]),
  );

  const { getReviewMostRelevantResponse: reviews } = productReviews;
  const { getTotalReviewCountResponse: total } = counts;
  return {
    isLoading: !isOwn || productReviews.getReviewLoading || counts.getTotalReviewCountLoading,
    hasFailed: Boolean(productReviews.getReviewError),
    reviews: reviews?.slice(0, MOST_CARDS) ?? [],
    // Without a count, a full row of cards may well have more behind it.
    hasMore: total === null ? reviews?.length === MOST_CARDS : total > MOST_CARDS,
    total,
    retry: productReviews.setRefetchProductMostRecentReviews,
  };
}
