import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import {
  BrandOriginPicker,
  FilterAvailableTavrine,
  FilterBeautyProfile,
  FilterBrandSection,
  FilterCategory,
  FilterFooter,
  FilterModal,
  FilterPriceSection,
  FilterRatingSection,
  FilterSections,
} from '@/components';
import { isOrigin } from '@/components/productFilters/filterState';
import { useStores } from '@/stores/useStores';
import type { Brand } from '@/types/brand';
import { isEmpty } from '@/utils/lists';
import { choicesOf, type ModalChoices, modalParamsOf } from './modalParams';

interface GlobalFilterModalProps {
  /** Offers the review catalog's top level in place of the categories found for the search keyword. */
  allCategories?: boolean;
  /** Hides the sale tick too. */
  noPriceRange?: boolean;
  availableTavrine?: boolean;
  /** The brands of the list. */
  sourceData?: Brand[] | null;
}

/** Shows while the store's open flag is set. Each opening starts from the applied filter. */
export const GlobalFilterModal = observer(
  (props: GlobalFilterModalProps) =>
    useStores().globalFilterStore.isModalFilterOpen && <OpenModal {...props} />,
);

const OpenModal = observer(
  ({ allCategories, noPriceRange, availableTavrine, sourceData }: GlobalFilterModalProps) => {
    const { globalFilterStore: store, shopStore, reviewStore } = useStores();
    const [choices, setChoices] = useState(() => choicesOf(store.currentModalFilterParams, allCategories));
    const [isPickerOpen, setPickerOpen] = useState(false);

    useEffect(() => {
      // A filtered list holds little but what is chosen already. It serves until a whole one has been there.
      const isFiltered = store.currentModalFilterParams !== null;
      if (!sourceData?.length || (isFiltered && store.currentBrandNameData.length > 0)) return;
      store.getCurrentBrandOriginData(sourceData);
      store.getCurrentBrandNameData(sourceData);
    }, [store, sourceData]);
    useEffect(() => {
      if (!shopStore.tags.beautyProfileTags) void shopStore.tags.fetchBeautyProfileTags();
    }, [shopStore]);

    const edit = (change: Partial<ModalChoices>) => setChoices((held) => ({ ...held, ...change }));
    const close = () => store.setModalFilterOpen(false);
    const params = modalParamsOf(choices, allCategories);
    const offered = {
      brands: store.currentBrandNameData,
      origins: store.currentBrandOriginData.filter(isOrigin),
    };
    const categories = allCategories
      ? reviewStore.categories.getCategoriesListResponse?.children
      : shopStore.searchFilters.searchResultCategory;

    function handleApplyFilter() {
      store.setCurrentModalFilterParams(params);
      close();
    }

    function handleResetFilter() {
      store.resetCurrentModalFilterParams();
      shopStore.searchFilters.resetFilter();
      close();
    }

    return (
      <FilterModal visible onClose={close}>
        <FilterSections>
          <FilterCategory
            data={categories}
            selectedCategory={choices.categoryIds}
            onChange={(categoryIds) => edit({ categoryIds })}
          />
          <FilterBrandSection
            wrapOrigins
            choice={choices}
            offered={offered}
            origins={offered.origins}
            onChange={edit}
            onOpenPicker={() => setPickerOpen(true)}
          />
          {!noPriceRange && (
            <FilterPriceSection
              canMeet
              range={choices.priceRange}
              isSale={choices.isSale}
              onChange={(priceRange) => edit({ priceRange })}
              onSaleChange={(isSale) => edit({ isSale })}
            />
          )}
          <FilterRatingSection rating={choices.rating} onChange={(rating) => edit({ rating })} />
          {availableTavrine && (
            <FilterAvailableTavrine
              checked={choices.isAvailable}
              onPress={() => edit({ isAvailable: !choices.isAvailable })}
            />
          )}
          <FilterBeautyProfile
            beautyProfileTags={shopStore.tags.beautyProfileTags}
            chosen={choices.skinTags}
            onChange={(skinTags) => edit({ skinTags })}
          />
        </FilterSections>
        <FilterFooter
          isUpperCase
          disabled={isEmpty(params) && !store.currentModalFilterParams}
          onReset={handleResetFilter}
          onApply={handleApplyFilter}
        />
        {isPickerOpen && (
          <BrandOriginPicker
            {...offered}
            variant="globalFilter"
            letters={{
              brands_name: store.currentActiveAlphabetBrand,
              brands_origin: store.currentActiveAlphabetOrigin,
            }}
            choice={choices}
            onChange={edit}
            onClose={() => setPickerOpen(false)}
          />
        )}
      </FilterModal>
    );
  },
);
