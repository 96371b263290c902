import { observer } from 'mobx-react-lite';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import {
  FeaturedBrandList,
  LoadFailure,
  NothingFound,
  ProductGrid,
  type ProductGridHandle,
  SearchHeading,
  TrendingSearch,
} from '@/components';
import { isLongKeyword } from '@/components/search/keywordRules';
import { t } from '@/i18n';
import type { SearchAnswer } from '@/stores/shop/search/SearchAnswer';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';
import type { GlobalSearchResult } from '@/types/search';
import { GlobalFilter } from '../globalFilter/GlobalFilter';
import { NothingPassesFilter } from '../NotFound';
import { Band } from '../Page';
import { NotExactFound } from './searchParts';
import { brandsFoundTitle, matchOf } from './searchRules';

const CHIPS = [
  'RELEVANT',
  'MOST_ORDER_A',
  'REVIEW_B',
  'RATING_A',
  'NEWEST_A',
  'PRICE_A',
  'ASCDSC_B',
] as const;

interface MatchProps {
  keyword: string;
  result: GlobalSearchResult;
  onKeywordPress: (keyword: string) => void;
}

interface ResultsProps extends MatchProps {
  answer: SearchAnswer;
  grid: RefObject<ProductGridHandle | null>;
  isSkinConcern?: boolean;
  onRetry: () => void;
}

/** The products found, or the popular ones when nothing matches. */
export const ProductResults = observer(({ answer, grid, isSkinConcern, onRetry, ...match }: ResultsProps) => {
  const { globalFilterStore: store, shopStore } = useStores();
  const { pages, refining } = answer;
  const { trendingSearchSuggestion, isTrendingSearchSuggestionLoading } = shopStore.search;
  const isFound = matchOf(match.result) !== 'none';
  // While it is sorted or filtered anew, the answer still holds the products of the search before.
  const found = pages.items.length > 0 ? (match.result['add-review'] ?? []) : [];

  function empty() {
    if (!isFound && !trendingSearchSuggestion) return <LoadFailure onRetry={onRetry} />;
    if (isFound && !store.currentModalFilterParams) return null;
    return (
      <NothingPassesFilter
        icon={svgIcons.API_ERROR_NOT_FOUND}
        onPress={store.resetCurrentModalFilterParams}
      />
    );
  }

  return (
    <ProductGrid
      ref={grid}
      bounces={false}
      pager={isFound ? pages : undefined}
      products={isFound ? found : (trendingSearchSuggestion?.trending?.products ?? [])}
      loading={isFound ? refining : isTrendingSearchSuggestionLoading}
      header={!isSkinConcern && <MatchSummary {...match} />}
      pinned={
        <View style={styles.filterRow}>
          {!isFound && (
            <View style={styles.title}>
              <SearchHeading>{t('Popular Products')}</SearchHeading>
            </View>
          )}
          <GlobalFilter.Tab filterList={CHIPS} onFilterSelected={() => grid.current?.scrollToTop()} />
        </View>
      }
      empty={empty()}
      bottomSpace={CustomSpacing(50)}
    />
  );
});

const MatchSummary = observer(({ keyword, result, onKeywordPress }: MatchProps) => {
  const { trendingSearch, trendingSearchSuggestion } = useStores().shopStore.search;
  const match = matchOf(result);
  const isLong = isLongKeyword(keyword);
  const brands = match === 'none' ? trendingSearchSuggestion?.trending?.brands : result.brand;

  return (
    <>
      {isLong && match === 'close' && <NotExactFound ofProducts keyword={keyword} />}
      {isLong && match === 'none' && <NothingFound />}
      {(!isLong || match === 'none') && trendingSearch?.length ? (
        <>
          <TrendingSearch data={trendingSearch} handleTrendingSearchTag={onKeywordPress} />
          <Band />
        </>
      ) : null}
      {brands?.length ? (
        <>
          <View style={styles.brands}>
            <FeaturedBrandList
              data={brands}
              headerTitle={match === 'none' ? t('Popular Brands') : brandsFoundTitle(result)}
              titlePaddingHorizontal={16}
              borderColor={Colors.LIGHT_RED}
              initialListSpace={16}
              spacing={8}
            />
          </View>
          <Band />
        </>
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({
  filterRow: { backgroundColor: Colors.WHITE },
  title: { paddingTop: CustomSpacing(16) },
  brands: { paddingVertical: CustomSpacing(16) },
});
