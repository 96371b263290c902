import { observer } from 'mobx-react-lite';
import { FilterFooter, FilterPriceSection, FilterSections } from '@/components';
import { isOrigin, MAX_RANGE, MIN_RANGE } from '@/components/productFilters/filterState';
import { useStores } from '@/stores/useStores';
import type { ProductFilter } from '@/types/filters';
import type { ScreenProps } from '@/types/navigation';
import { uniqueBy } from '@/utils/lists';
import { BrandSearchSection } from './BrandSearchSection';
import { FilterFrame } from './FilterFrame';
import { EMPTY_EGIFT_FILTER, egiftConditions } from './screenState';
import { useFilterScreen } from './useFilterScreen';

export const EGiftFilterScreen = observer(({ navigation, route }: ScreenProps<'EGiftFilterScreen'>) => {
  const { filterValue } = route.params;
  const { egift } = useStores().shopStore;
  const screen = useFilterScreen(egift.filterEgiftParamData, EMPTY_EGIFT_FILTER);
  const { state, edit } = screen;
  const brands = egift.getEGiftScreenFilterResponse;
  const lists = { brands, origins: uniqueBy(brands?.filter(isOrigin) ?? [], ({ country }) => country) };

  function updateDataAndGoBack(conditions?: ProductFilter) {
    // This is the list's own query, so its later sorts start from the new filter.
    filterValue.filter = { 'categories.id': egift.getEGifIDCategoryRsponse, ...conditions };
    void egift.getEGiftList(filterValue);
    navigation.goBack();
  }

  function handleApplyFilter() {
    egift.setEgiftParam(state);
    updateDataAndGoBack(egiftConditions(state));
  }

  function handleResetFilter() {
    egift.resetFilterEgiftParamData();
    updateDataAndGoBack();
  }

  return (
    <FilterFrame
      screen={screen}
      picker={{ variant: 'egift', ...lists }}
      footer={<FilterFooter wording="screen" onReset={handleResetFilter} onApply={handleApplyFilter} />}
    >
      <FilterSections>
        <BrandSearchSection {...lists} wrap screen={screen} />
        <FilterPriceSection
          canMeet
          range={[state.minPrice ?? MIN_RANGE, state.maxPrice ?? MAX_RANGE]}
          isSale={state.isSale}
          onChange={([minPrice, maxPrice]) => edit({ minPrice, maxPrice })}
          onSaleChange={(isSale) => edit({ isSale })}
        />
      </FilterSections>
    </FilterFrame>
  );
});
