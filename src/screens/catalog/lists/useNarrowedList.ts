import { useState } from 'react';
import { useShopFilter } from '@/components';
import { useHeldRecord } from '@/hooks/useHeldRecord';
import { useStores } from '@/stores/useStores';
import type { Filter } from '@/types/api';
import type { Category } from '@/types/category';
import { useProductList } from './useProductList';

/** The page keeps its own copy: the store's is shared with every other brand and origin page. */
function useCategoriesOf(filter: Filter | null) {
  const { brandPage } = useStores().reviewStore;
  const key = filter && JSON.stringify(filter);
  const [answer, setAnswer] = useState<{ key: string; data: Category[] | null }>();
  const own = answer?.key === key ? answer : undefined;

  async function load() {
    if (!filter || !key) return;
    const outcome = await brandPage.getBrandCategoryData(filter);
    // Another page may have asked before the answer came; this one asks again when the user comes back to it.
    if (outcome.status !== 'ignored')
      setAnswer({ key, data: outcome.status === 'fulfilled' ? outcome.data : null });
  }
  const data = useHeldRecord({ id: key ?? '', held: own?.data, isOwn: () => true, load });

  return { data, loading: key !== null && !own };
}

/**
 * The products of a brand or an origin, narrowed by a category, the filter sheet and a sort.
 * `scope` names the brand or origin; `storefront` is added for the products alone.
 */
export function useNarrowedList(
  scope: Filter | null,
  { storefront, isShown = true }: { storefront?: Filter; isShown?: boolean } = {},
) {
  const [sort, setSort] = useState<string>();
  const [chosen, setChosen] = useState<Category | null>(null);
  const categories = useCategoriesOf(scope);
  const filter = useShopFilter(() => list.reload());

  // The catalog takes the bare id here, not a list.
  const category = chosen && { 'categories.id': { $in: chosen._id } };
  const query =
    scope && isShown
      ? {
          filter: { ...scope, ...storefront, ...category, ...filter.applied },
          // A key without a value would still be written.
          ...(sort !== undefined && { sort }),
        }
      : null;

  const list: ReturnType<typeof useProductList> = useProductList(query);

  function handleReset() {
    setChosen(null);
    filter.reset();
  }

  return {
    ...list,
    handleReset,
    discardUnapplied: filter.discardUnapplied,
    pills: { ...categories, chosen, handleUpdateCategory: setChosen, clearCategory: () => setChosen(null) },
    bar: { ...filter.bar, clearFilter: handleReset, defaultSelected: sort, updateSort: setSort },
    sheet: { ...filter.sheet, onResetFilter: handleReset },
  };
}
