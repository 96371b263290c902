import { observer } from 'mobx-react-lite';
import {
  CategorySearchSuggestions,
  MarkedText,
  NothingFound,
  RecentlySearched,
  SearchPopular,
  SuggestionRow,
  TrendingSearch,
} from '@/components';
import { markKeyword } from '@/components/search/keywordRules';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import type { GlobalSearchResult } from '@/types/search';
import { capitalizeFirstLetterEachWord } from '@/utils/text';
import { Band } from '../Page';
import { RecentlyViewed } from './RecentlyViewed';
import { SkinConcern } from './SkinConcern';
import { NotExactFound } from './searchParts';
import { matchOf } from './searchRules';
import type { LiveSearch } from './useLiveSearch';

const MAX_CATEGORIES = 5;

const BandAfter = ({ list }: { list?: readonly unknown[] | null }) => (list?.length ? <Band /> : null);

export const StartLists = observer(({ live }: { live: LiveSearch }) => {
  const { searchHistory, viewed, search, tags } = useStores().shopStore;

  return (
    <>
      <RecentlySearched data={searchHistory.recentlySearched} handleSearch={live.handleGotoResult} />
      <BandAfter list={searchHistory.recentlySearched} />
      <RecentlyViewed data={viewed.recentlyViewed} />
      <BandAfter list={viewed.recentlyViewed} />
      <TrendingSearch data={search.trendingSearch} handleTrendingSearchTag={live.handleGotoResult} />
      <BandAfter list={search.trendingSearch} />
      <SkinConcern data={tags.skinConcern} handleSkinConcernPress={live.handleSkinConcernPress} />
      <BandAfter list={tags.skinConcern} />
      <BrandsAndProducts live={live} />
    </>
  );
});

export const ProductSuggestions = observer(({ live, isTyping }: { live: LiveSearch; isTyping: boolean }) => {
  const { globalFilterStore } = useStores();
  const found = globalFilterStore.getGlobalSearchResultResponse;
  const { keyword } = live;
  const match = matchOf(found);
  const isWaiting = isTyping || globalFilterStore.getGlobalSearchContentResultLoading;

  return (
    <>
      {match === 'close' && <NotExactFound ofProducts keyword={keyword} />}
      {match === 'none' && !isWaiting && <NothingFound />}
      <CategorySearchSuggestions
        data={found?.category?.slice(0, MAX_CATEGORIES)}
        searchKeyword={keyword}
        handleTracker={live.handleTrackerSearch}
      />
      <BandAfter list={found?.category} />
      {found?.tag?.map(({ _id, name, icon }) => (
        <SuggestionRow key={_id} picture={icon} onPress={() => live.handleSkinConcernPress(name)}>
          <MarkedText pieces={markKeyword(capitalizeFirstLetterEachWord(name) ?? '', keyword)} />
        </SuggestionRow>
      ))}
      <BandAfter list={found?.tag} />
      {match !== 'none' && <BrandsAndProducts live={live} found={found} />}
    </>
  );
});

/** The popular ones stand in for whichever of the two was not found. */
const BrandsAndProducts = observer(
  ({ live, found }: { live: LiveSearch; found?: GlobalSearchResult | null }) => {
    const popular = useStores().shopStore.search.trendingSearchSuggestion?.trending;
    const brands = found?.brand?.length ? found.brand : null;
    const products = found?.['add-review']?.length ? found['add-review'] : null;

    return (
      <SearchPopular
        brandHeading={brands ? t('Suggested Brands') : t('popular_non_commerce')}
        productHeading={products ? t('Suggested Products') : ''}
        brands={brands ?? popular?.brands ?? []}
        products={products ?? popular?.products ?? []}
        isSearchInitial={false}
        showNoProductFound={false}
        handleTracker={live.handleTrackerSearch}
      />
    );
  },
);
