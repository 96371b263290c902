import { observer } from 'mobx-react-lite';
import { useSettled } from '@/hooks/useSettled';
import type { Search } from '@/stores/shop/search/Search';
import { useStores } from '@/stores/useStores';
import { isEmpty } from '@/utils/lists';
import { PromoList } from '../blocks/PromoList';
import { isNothingFound, isOnlySimilar, PAUSE_MS, promoRowsFor } from '../keywordRules';
import { ClosestResultsNote, NothingFound, SearchDivider } from '../parts';
import type { SuggestionTaps } from './CardProduct';
import { CategorySearchSuggestions } from './CategorySearchSuggestions';

interface KeywordHintsProps extends Pick<SuggestionTaps, 'handleTracker'> {
  search: Search;
  /** The keyword is too short to have been searched, so the held answer is not its own. */
  promosOnly?: boolean;
  /** Closes each group with a band. */
  divided?: boolean;
  /** Keeps "nothing found" back until the user has stopped typing. */
  isTyping?: boolean;
}

export const useIsTyping = (keyword: string) => !useSettled(keyword, PAUSE_MS);

/** The top of every suggestion page: promotions, categories, and a word on what the keyword did not find. */
export const KeywordHints = observer(
  ({ search, promosOnly, divided, isTyping, handleTracker }: KeywordHintsProps) => {
    const { banners } = useStores().shopStore;
    const keyword = search.searchKeyword;
    const result = promosOnly ? null : search.globalSearchResult;
    const promos = promoRowsFor(keyword, banners.getAllBannerResponse?.searchbar_promo_text);

    const hasRows = promos.length > 0 || Boolean(result?.category?.length);
    const isClosest = promos.length === 0 && result?.category?.length === 0 && isOnlySimilar(result);
    const isNothing = !isTyping && result !== null && (isNothingFound(result) || isEmpty(result));

    return (
      <>
        <PromoList data={promos} />
        <CategorySearchSuggestions
          data={result?.category}
          searchKeyword={keyword}
          handleTracker={handleTracker}
        />
        {divided && hasRows && <SearchDivider />}
        {isClosest && <ClosestResultsNote keyword={keyword} />}
        {isNothing && <NothingFound />}
        {divided && (isClosest || isNothing) && <SearchDivider />}
      </>
    );
  },
);
