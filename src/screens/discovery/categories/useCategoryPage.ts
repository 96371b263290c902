import { useEffect, useState } from 'react';
import { useFirstShow } from '@/hooks/useFirstShow';
import { useReads } from '@/hooks/useReads';
import { useWhileMissing } from '@/hooks/useWhileMissing';
import type { CategoryParams } from '@/stores/review/browsing/Categories';
import { useStores } from '@/stores/useStores';
import type { Category } from '@/types/category';
import type { ScreenProps } from '@/types/navigation';
import type { CategoryLevel } from '@/types/routes/catalog';
import { isVietnam } from '@/utils/session';

/** The department's own page, for an opener that has chosen no category within it. */
const pageOf = (department?: Category): CategoryParams => ({
  title: department?.name,
  type: 'CAT_PARENT',
  id: department?.my_tavrine_sql_id,
  discoverType: department?.name,
});

export function useCategoryPage({ navigation, route }: ScreenProps<'CategoriesScreen'>) {
  const { categories, categoryProducts: grid, rails } = useStores().reviewStore;
  const department = route.params.categoryMain || undefined;
  const [page] = useState<CategoryParams>(() => categories.paramsCategory ?? pageOf(department));
  const { id = '', type, discoverType } = page;
  const [progress, setProgress] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [categoryId, setCategoryId] = useState<string>();
  // Another tab's category page loads into the same topics.
  const isTaken = progress === 'ready' && categories.getCategoriesDetailResponse?.[0]?._id !== categoryId;

  function loadGrid(id: string) {
    void grid.getSearchCategoriesData(id, 'search');
    void grid.getSearchCategoriesData(id, 'count');
  }

  async function load() {
    setProgress('loading');
    grid.reset();
    const { status: outcome } = await categories.getCategoriesDetailData(id, 'detailCategory');
    const record = outcome === 'fulfilled' ? categories.getCategoriesDetailResponse?.[0] : undefined;
    setProgress(record ? 'ready' : 'failed');
    setCategoryId(record?._id);
    if (!record) return;
    loadGrid(record._id);
    if (record.my_kivo_sql_id)
      void categories.getCategoriesDetailData(record.my_kivo_sql_id, 'filterBrandList');
  }

  useFirstShow(load);
  // The rails and the picker, without which the page still shows its products.
  const extras = useReads(() => [
    rails.getProductData('trending', isVietnam(), department?._id),
    categories.getBrandFeaturedCategoryData(id),
    ...(type === 'CAT_PARENT' ? [] : [rails.getProductData('love', isVietnam(), department?._id)]),
    ...(discoverType ? [categories.getCatalogData(discoverType)] : []),
  ]);

  function loadAll() {
    void load();
    extras.read();
  }
  useWhileMissing(!isTaken && progress !== 'failed', loadAll);
  useWhileMissing(grid.getSearchCountResponse !== null || !categoryId, () =>
    grid.getSearchCategoriesData(categoryId, 'count', grid.filterParamData),
  );

  const isFiltered = grid.filterParamData !== null;
  useEffect(() => {
    if (isFiltered) navigation.setParams({ isNoTitle: true });
  }, [isFiltered, navigation]);

  // A reset, here or on the filter screen, drops the sort behind the bar's back; a new key clears its highlight.
  const [bar, setBar] = useState({ key: 0, sort: '' });
  if (bar.sort !== '' && grid.sortParamCategoryData === '') setBar({ key: bar.key + 1, sort: '' });

  function updateSort(sort: string) {
    if (sort === grid.sortParamCategoryData) return;
    setBar({ ...bar, sort });
    grid.setSortParamCategoryData(sort);
    void grid.getSearchCategoriesData(categoryId, 'filter', grid.filterParamData);
  }

  function handleReset() {
    grid.resetFilterParamData();
    if (categoryId) loadGrid(categoryId);
  }

  const openFilter = () =>
    navigation.navigate('FilterScreen', {
      titleCategories: page.title,
      categoryMain: department,
      isShowDisabled: true,
      isCheckCount: true,
    });

  function handleUpdateCategory({ name, slug, my_tavrine_sql_id: id }: Category, type: CategoryLevel) {
    categories.setParamsCategory({ title: name, type, id, discoverType: page.discoverType });
    navigation.replace('CategoriesScreen', {
      title: name || department?.name,
      categoryMain: department,
      slug,
    });
  }

  return {
    page,
    department,
    status: isTaken ? 'loading' : progress,
    load: loadAll,
    barKey: bar.key,
    updateSort,
    handleReset,
    openFilter,
    handleUpdateCategory,
  };
}
