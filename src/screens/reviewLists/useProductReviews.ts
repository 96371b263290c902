import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import type { ReviewFilterParams } from '@/stores/review/lists/ProductReviews';
import { useStores } from '@/stores/useStores';
import type { Filter } from '@/types/api';
import { concernGroupsOf } from '@/utils/reviewFilters';
import type { ReviewTab } from './filters/reviewChoices';

/**
 * The store holds one list, one set of counts and one set of tags for every page,
 * so a page that comes back into focus asks again for what another may have replaced.
 */
export function useProductReviews(productId: string | number, categoryName?: string) {
  const { productReviews, counts, categories } = useStores().reviewStore;
  const { pager } = productReviews;
  const { codes, tagsType } = concernGroupsOf(categoryName);
  const [query, setQuery] = useState<ReviewFilterParams>();
  const [countFilter, setCountFilter] = useState<Filter>();
  const [tab, setTab] = useState<ReviewTab>('all');

  useFocusEffect(
    useCallback(() => {
      if (query && pager.query !== query) productReviews.getReviewData('user_reviews', query);
    }, [query, pager, productReviews]),
  );

  useFocusEffect(
    useCallback(() => {
      if (countFilter) counts.getAllTypeReviewCount(productId, countFilter);
    }, [productId, countFilter, counts]),
  );

  useFocusEffect(
    useCallback(() => {
      categories.getConcernTagsData(codes);
    }, [codes, categories]),
  );

  useEffect(() => () => productReviews.setRefetchProductMostRecentReviews(), [productReviews]);

  const isOwnList = query !== undefined && pager.query === query;
  const reviews = isOwnList ? pager.loadedItems : null;
  const totals: Record<ReviewTab, number> = {
    all: counts.getTotalReviewCountResponse,
    expert: counts.getTotalReviewCountExpertResponse,
    shopper: counts.getTotalReviewCountVerifiedResponse,
    image: counts.getTotalReviewCountImageResponse,
  };

  const ofProduct = (filter: Filter) => ({
    is_published: true,
    elastic_search: true,
    product_id: productId,
    ...filter,
  });

  function loadMore() {
    if (reviews && reviews.length < totals[tab]) pager.loadMore();
  }

  return {
    reviews: reviews ?? [],
    isLoadingMore: pager.loadingMore,
    loadMore,
    header: {
      allCount: totals.all,
      expertReviewCount: totals.expert,
      verifiedCount: totals.shopper,
      withImageCount: totals.image,
      concernTags: categories.getConcernTagsResponse,
      tagsType,
      isEmpty: !reviews?.length,
      isNullData: !reviews,
      isError: isOwnList && !reviews && pager.error !== null,
      onUpdateFilter: ({ filter, sort }: ReviewFilterParams) => setQuery({ filter: ofProduct(filter), sort }),
      onUpdateCount: ({ filter }: { filter: Filter }) => setCountFilter(ofProduct(filter)),
      onUpdateTabs: setTab,
    },
  };
}
