import { publicApiService } from '@/services/publicApi';
import type { SearchHistoryClick, SearchHistoryEntry } from '@/types/search';
import { attempt, request, submit } from '../../core/request';
import { makeTopic } from '../../core/topic';

/** The keywords the user searched for last. */
export class SearchHistory {
  isRecentlySearchLoading = false;
  recentlySearched: SearchHistoryEntry[] | null = null;

  constructor() {
    makeTopic(this);
  }

  /** Lists it at once, as the list would otherwise grow under the user's finger when she is back at it. */
  async registerSearchHistory(click: SearchHistoryClick) {
    const outcome = await attempt(() => publicApiService.registerSearchHistory(click));
    if (outcome.status === 'fulfilled') await this.getRecentlySearched();
    return outcome;
  }

  getRecentlySearched() {
    return request(this, { loading: 'isRecentlySearchLoading', response: 'recentlySearched' }, () =>
      publicApiService.getRecentlySearched({ filter: { source_from: 'tavrine' }, limit: 5 }),
    );
  }

  async deleteRecenlySearched(id: string) {
    const outcome = await submit(this, { key: 'delete' }, () => publicApiService.deleteRecenlySearched(id));
    if (outcome.status === 'fulfilled') await this.getRecentlySearched();
    return outcome;
  }

  clearAllRecentlySearched() {
    return submit(this, { key: 'clear' }, publicApiService.clearAllRecentlySearched, {
      onSuccess: () => {
        this.recentlySearched = [];
      },
    });
  }
}
