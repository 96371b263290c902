import { publicApiService } from '@/services/publicApi';
import { Pager } from '@/stores/core/Pager';
import { byId } from '@/stores/core/pagers';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { Collection } from '@/types/collection';
import { currentSession } from '@/utils/session';

const ownFilter = () => ({ 'user.id': currentSession().user?._id });

/** The signed-in user's collections, private ones included. */
export class UserCollections {
  readonly pager = new Pager<Collection>({
    fetchPage: (_, { limit, skip }) =>
      publicApiService.fetchUserCollection({ filter: ownFilter(), limit, skip, sort: '-created_at' }),
    limit: 10,
    keyOf: byId,
  });

  userCollectionCount = 0;
  isUserCollectionCountLoading = false;

  constructor() {
    makeTopic(this);
  }

  get userCollectionData() {
    return this.pager.loadedItems;
  }

  async fetchUserCollection() {
    const outcome = await this.pager.load(undefined);
    if (outcome.status !== 'ignored') void this.getuserCollectionCount();
    return outcome;
  }

  getuserCollectionCount({ hideLoader = false } = {}) {
    const outcome = request(
      this,
      { loading: 'isUserCollectionCountLoading', response: 'userCollectionCount' },
      () => publicApiService.fetchUserCollectionCount({ filter: ownFilter() }),
      { select: (count: number) => count || 0 },
    );
    if (hideLoader) this.isUserCollectionCountLoading = false;
    return outcome;
  }
}
