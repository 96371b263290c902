import { publicApiService } from '@/services/publicApi';
import type { GlobalSearchQuery, GlobalSearchResult, SearchType } from '@/types/search';
import { removeDuplicateArrayByID } from '@/utils/lists';
import { Pager } from '../../core/Pager';
import { makeTopic, RESET, resetTopic } from '../../core/topic';

type PagedList = 'add-review' | 'article' | 'video';
type Entry = { _id: string };

/** The answer of a global search. Further pages lengthen its paged lists and leave the rest of it. */
export class SearchAnswer {
  /** Stays until another search succeeds. */
  result: GlobalSearchResult | null = null;
  readonly pages: Pager<Entry, GlobalSearchQuery, GlobalSearchResult>;
  private isRefinement = false;

  constructor(
    private readonly lists: PagedList[],
    /** What further pages ask for; by default what the first one did. */
    furtherTypes?: readonly SearchType[],
  ) {
    this.pages = new Pager({
      limit: (query: GlobalSearchQuery) => query.limit,
      fetchPage: ({ filter, ...query }, page) => {
        const types = (page.skip > 0 && furtherTypes) || filter.types;
        return publicApiService.getGlobalSearchResult({ ...query, filter: { ...filter, types }, ...page });
      },
      select: (answer: GlobalSearchResult) => {
        const longest = Math.max(...lists.map((list) => answer[`${list}_count`] ?? Number.NaN));
        return {
          items: lists.flatMap((list): Entry[] => answer[list] ?? []),
          total: Number.isNaN(longest) ? undefined : longest,
        };
      },
      onPage: (answer, { skip }) => {
        this.result = skip > 0 ? this.lengthenedBy(answer) : answer;
      },
    });
    makeTopic(this);
  }

  get searching() {
    return this.pages.loading && !this.isRefinement;
  }

  /** The same keyword is being searched with another sort or filter. */
  get refining() {
    return this.pages.loading && this.isRefinement;
  }

  search(query: GlobalSearchQuery, { isRefinement = false } = {}) {
    this.isRefinement = isRefinement;
    return this.pages.load(query);
  }

  reset() {
    resetTopic(this);
  }

  [RESET]() {
    this.reset();
  }

  private lengthenedBy(answer: GlobalSearchResult): GlobalSearchResult {
    const held = this.result ?? {};
    const joined = this.lists
      .filter((list) => answer[list])
      .map((list) => [
        list,
        removeDuplicateArrayByID<Entry>([...(held[list] ?? []), ...(answer[list] ?? [])]),
      ]);
    return { ...held, ...Object.fromEntries(joined) };
  }
}
