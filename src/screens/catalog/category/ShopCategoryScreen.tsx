import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { svgIcons } from '@/assets';
import { Block, LoadFailure, Page, ProductGrid } from '@/components';
import { useScrollOffset } from '@/hooks/useScrollOffset';
import { t } from '@/i18n';
import type { ScreenProps } from '@/types/navigation';
import { EmptyList } from '../lists/EmptyList';
import { SortBar, TINT_DISTANCE } from '../lists/SortBar';
import { CategoryHeader } from './CategoryHeader';
import { ChipCategory } from './ChipCategory';
import { ConcernChips, ConcernPicker } from './Concerns';
import { useCategory } from './useCategory';
import { useCategoryList } from './useCategoryList';
import { useOpeningUntil } from './useOpeningUntil';

const NothingFound = ({ onReset }: { onReset?: () => void }) =>
  onReset ? (
    <EmptyList
      useBoldTitle
      icon={svgIcons.NOT_FOUND_ICON}
      label={t('no_order_found')}
      notes={t('SHOP_BY_CATEGORIES_FILTER_EMPTY_BODY')}
      buttonLabel={t('SHOP_BY_CATEGORIES_FILTER_EMPTY_BUTTON')}
      onPress={onReset}
    />
  ) : (
    <EmptyList label="" notes={t('EMPTY_PLACEHOLDER_TITLE')} />
  );

const OPENING = <Page isOpening />;

export const ShopCategoryScreen = observer(({ route: { params } }: ScreenProps<'ShopCategoryScreen'>) => {
  const place = useCategory(params);
  const list = useCategoryList(params, place);
  const isOpening = useOpeningUntil(!list.grid.loading);
  const [isScrolled, setScrolled] = useState(false);
  const { scrollY, onScroll } = useScrollOffset((offset) => setScrolled(offset > TINT_DISTANCE));

  const hasBanner = params.type === 'CAT_PARENT' || params.isFromScreenMapper;
  const hasConcerns = place.concerns.length > 0;
  const chips = {
    concerns: place.concerns,
    selectedIds: list.concernIds,
    disabled: list.isBusy,
    onPress: list.handlePressConcern,
  };

  if (isOpening || !place.isKnown) return OPENING;
  return (
    <Page>
      {place.current && (
        <ChipCategory tree={place.tree} current={place.current} handlePressFilter={place.moveTo} />
      )}
      <ProductGrid
        {...list.grid}
        onScroll={onScroll}
        header={
          <CategoryHeader
            key={params.ID}
            isBannerKnown={place.isBannerKnown}
            banner={hasBanner ? place.record?.image_mobile?.url : undefined}
            areGroupsKnown={place.areGroupsKnown}
            groups={place.groups}
            areVouchersKnown={place.areVouchersKnown}
            category={place.hasOwnVouchers ? place.category : undefined}
          />
        }
        pinned={
          <SortBar
            key={list.resets}
            isHiderRating
            scrollY={scrollY}
            isLoading={list.isBusy}
            isFilterApplied={list.isFiltered}
            openFilter={list.toggleFilterModal}
            updateSort={list.handleSort}
            clearFilter={list.handleResetFilter}
          >
            {hasConcerns && isScrolled && <ConcernChips isInBar {...chips} />}
          </SortBar>
        }
        subheader={
          <Block isKnown={place.areConcernsKnown}>
            {hasConcerns && !isScrolled && <ConcernPicker {...chips} onClear={list.clearConcerns} />}
          </Block>
        }
        empty={
          place.retry ? (
            <LoadFailure onRetry={place.retry} />
          ) : (
            <NothingFound onReset={list.isFiltered ? list.handleResetFilter : undefined} />
          )
        }
      />
    </Page>
  );
});
