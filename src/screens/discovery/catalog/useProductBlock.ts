import { comparer } from 'mobx';
import { useState } from 'react';
import { useFirstShow } from '@/hooks/useFirstShow';
import { useHeldRecord } from '@/hooks/useHeldRecord';
import { useStores } from '@/stores/useStores';
import type { Filter } from '@/types/api';
import type { Category } from '@/types/category';
import { isEmpty } from '@/utils/lists';

const TAG_GROUPS = ['jenis-kulit', 'kondisi-kulit'];

/**
 * The query of a brand's or an origin's products. Stacked pages share the store's one list and category
 * tree, so each reloads them on focus if they have become another's.
 */
export function useProductBlock(baseFilter: Filter, categoryScope: Filter) {
  const { brandPage, categories } = useStores().reviewStore;
  const [sort, setSort] = useState('');
  const [category, setCategory] = useState<Category | null>(null);
  const [applied, setApplied] = useState<Filter>({});
  const [rating, setRating] = useState(0);
  const [isAvailable, setAvailable] = useState(false);
  const [tags, setTags] = useState<string[]>([]);

  const filter = { ...baseFilter, ...(category && { 'categories.id': category._id }), ...applied };
  const query = { filter, ...(sort !== '' && { sort }) };

  useFirstShow(() => categories.getConcernTagsData(TAG_GROUPS));

  const ownQuery = useHeldRecord({
    id: JSON.stringify(query),
    held: brandPage.pager.query,
    isOwn: (held) => comparer.structural(held, query),
    load() {
      void brandPage.getProductBrand(query);
      void brandPage.getProductBrandCount(filter);
    },
  });

  const ownScope = useHeldRecord({
    id: JSON.stringify(categoryScope),
    held: brandPage.brandCategoryScope,
    isOwn: (held) => comparer.structural(held, categoryScope),
    load: () => brandPage.getBrandCategoryData(categoryScope),
  });

  function reset() {
    setCategory(null);
    setApplied({});
    setRating(0);
    setAvailable(false);
    setTags([]);
  }

  return {
    isOwnList: ownQuery !== null,
    categoryTree: ownScope && brandPage.getBrandCategoryResponse,
    category,
    isFiltered: !isEmpty(applied),
    setSort,
    setCategory,
    reset,
    sheet: {
      beautyProfileTags: categories.getConcernTagsResponse,
      defaultRating: rating,
      defaultTavrineStatus: isAvailable,
      defaultTags: tags,
      updateRating: setRating,
      updateTavrineStatus: setAvailable,
      updateTags: setTags,
      onApplyFilter: setApplied,
      onResetFilter: reset,
    },
  };
}
