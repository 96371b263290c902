import { publicApiService } from '@/services/publicApi';
import { Pager } from '@/stores/core/Pager';
import { makeTopic } from '@/stores/core/topic';
import type { NewsfeedPost } from '@/types/newsfeed';
import type { PostChange, PostTest } from '../PostCopies';
import { AllTab } from './AllTab';
import { type FeedQuery, type NewsfeedTab, TAB_QUERIES } from './queries';
import type { Shorts } from './Shorts';
import { VideoTab } from './VideoTab';

const postPager = () =>
  new Pager<NewsfeedPost, FeedQuery>({
    fetchPage: (query, page) => publicApiService.getNewsfeed({ ...query, ...page }),
    limit: 4,
  });

/** The tabs of the newsfeed screen. */
export class Feed {
  readonly all: AllTab;
  readonly videos: VideoTab;
  readonly pagers = { review: postPager(), artikel: postPager(), collection: postPager() };

  /** The tab that another screen asks the newsfeed screen to show. */
  selectedTab: NewsfeedTab | '' = '';
  private isLoadAnnounced = false;

  constructor(shorts: Shorts) {
    this.all = new AllTab(shorts);
    this.videos = new VideoTab(shorts);
    makeTopic(this);
  }

  get newsfeedReviewListData() {
    return this.pagers.review.items;
  }

  get newsfeedArticleListData() {
    return this.pagers.artikel.items;
  }

  get newsfeedCollectionListData() {
    return this.pagers.collection.items;
  }

  get newsfeedTabLoading() {
    const isPagerLoading = this.everyPager.some((pager) => pager.loading || pager.refreshing);
    return this.isLoadAnnounced || this.all.firstStageLoading || isPagerLoading;
  }

  get newsfeedfetchMoreLoading() {
    return this.all.secondStageLoading || this.everyPager.some((pager) => pager.loadingMore);
  }

  private get everyPager() {
    return [this.videos.pager, ...Object.values(this.pagers)];
  }

  /** On the all tab, `fetchMore` loads the second pair of rails rather than a further page. */
  getNewsFeedData({ tab, fetchMore = false }: { tab: NewsfeedTab; fetchMore?: boolean }) {
    if (!fetchMore) this.isLoadAnnounced = false;
    if (tab === 'semua') return fetchMore ? this.all.loadSecondStage() : this.all.loadFirstStage();
    if (tab === 'video') return this.videos.load(fetchMore);
    return fetchMore ? this.pagers[tab].loadMore() : this.pagers[tab].load(TAB_QUERIES[tab]);
  }

  /** Shows the loading state of a tab that was just picked, before its load starts. */
  triggerNewsfeedTabLoader() {
    this.isLoadAnnounced = true;
  }

  changeTab(tab: NewsfeedTab | '') {
    this.selectedTab = tab;
  }

  /** Once the user has published or hidden a post, or has signed in. Nothing else moves, and she keeps her place. */
  reread(tab: NewsfeedTab) {
    if (tab === 'semua') void this.all.rereadFirstStage();
    else void (tab === 'video' ? this.videos.pager : this.pagers[tab]).reread();
    if (this.all.newsfeedAllReviewList) void this.all.loadSecondStage();
  }

  update(change: PostChange) {
    for (const holder of [this.all, this.videos, ...Object.values(this.pagers)]) holder.update(change);
  }

  remove(isGone: PostTest) {
    for (const holder of [this.all, ...Object.values(this.pagers)]) holder.remove(isGone);
  }
}
