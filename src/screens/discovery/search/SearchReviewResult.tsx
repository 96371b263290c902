import { observer } from 'mobx-react-lite';
import { Page, SearchPage, SkeletonPlaceholderCustom, SuggestionList } from '@/components';
import { isLongKeyword } from '@/components/search/keywordRules';
import { useStores } from '@/stores/useStores';
import type { ScreenProps } from '@/types/navigation';
import { GlobalFilter } from '../globalFilter/GlobalFilter';
import { PendingPage } from '../Page';
import { Answered } from './Answered';
import { ProductResults } from './ProductResults';
import { ShowContent } from './ShowContent';
import { ShowUsers } from './ShowUsers';
import { NoContent, NotExactFound, ReviewSearchHeader, SearchTabs } from './searchParts';
import { CONTENTS_TAB, hasContents, isContentExact, matchOf, PRODUCTS_TAB, USERS_TAB } from './searchRules';
import { useReviewResults } from './useReviewResults';

export const SearchReviewResult = observer((props: ScreenProps<'SearchReviewResult'>) => {
  const { searchValue: keyword, isSkinConcern } = props.route.params;
  const { shopStore } = useStores();
  const { typed, handleChangeKeyword, activeTab, setActiveTab, answer, grid, search, searchUsers } =
    useReviewResults(props);
  const { result, searching, pages } = answer;
  const popularBrands = shopStore.search.trendingSearchSuggestion?.trending?.brands;

  function body() {
    if (!result && pages.error) return <PendingPage failed onRetry={search} />;
    if (!result || searching) return <SkeletonPlaceholderCustom type="globalSearch" />;

    return (
      <>
        {!isSkinConcern && <SearchTabs active={activeTab} onChange={setActiveTab} />}
        {activeTab === PRODUCTS_TAB && (
          <ProductResults
            {...{ answer, grid, keyword, result, isSkinConcern }}
            onKeywordPress={handleChangeKeyword}
            onRetry={search}
          />
        )}
        {activeTab === CONTENTS_TAB && (
          <Answered tab={activeTab} onRetry={search}>
            <ContentResults keyword={keyword} />
          </Answered>
        )}
        {activeTab === USERS_TAB && (
          <Answered tab={activeTab} onRetry={search}>
            <SuggestionList>
              <ShowUsers keyword={keyword} onRelationChange={searchUsers} />
            </SuggestionList>
          </Answered>
        )}
        <GlobalFilter.Modal sourceData={matchOf(result) === 'none' ? popularBrands : result.brand} />
      </>
    );
  }

  return isSkinConcern ? (
    <Page>{body()}</Page>
  ) : (
    <SearchPage bar={<ReviewSearchHeader value={typed} handleChangeKeyword={handleChangeKeyword} />}>
      {body()}
    </SearchPage>
  );
});

const ContentResults = observer(({ keyword }: { keyword: string }) => {
  const { globalFilterStore, reviewStore } = useStores();
  const { getGlobalSearchContentResultResponse: found, getGlobalSearchContentResultLoading: isLoading } =
    globalFilterStore;
  if (!found || isLoading) return <SkeletonPlaceholderCustom type="globalSearch" />;
  const isExact = isContentExact(found);

  return (
    <SuggestionList>
      {isLongKeyword(keyword) && isExact === false && <NotExactFound keyword={keyword} />}
      {!hasContents(found) && <NoContent />}
      {isExact !== undefined && (
        <ShowContent
          type="result"
          searchValue={keyword}
          videoData={found.video}
          videoCount={found.video_count}
          articleData={found.article}
          articleCount={found.article_count}
        />
      )}
      {isExact === undefined && (
        <ShowContent
          type="notfound"
          videoData={reviewStore.contents.getVideoContentDataResponse}
          articleData={reviewStore.contents.getArticleContentDataResponse}
        />
      )}
    </SuggestionList>
  );
});
