import { publicApiService } from '@/services/publicApi';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { NewsfeedPost } from '@/types/newsfeed';
import type { PostChange } from '../PostCopies';
import { narrowed, SHORT, TAB_QUERIES } from './queries';

export const SHORTS_PAGE_SIZE = 10;

/** Those that were changed here, as by a like. An answer may tell what was before that. */
const changed = new WeakSet<NewsfeedPost>();

/** The videos that the short-video screen swipes through. The feed's tabs fill the list too. */
export class Shorts {
  newsfeedShortVideoList: NewsfeedPost[] = [];
  isShortVideosLoading = false;
  /** The screen in front that plays them, if any. */
  player: object | null = null;

  constructor() {
    makeTopic(this);
  }

  /** Adds the videos from `skip` on. Those already held keep their place, and show what is new about them. */
  getNewsfeedShortsVideo(skip = 0, limit = SHORTS_PAGE_SIZE) {
    return request(
      this,
      { loading: 'isShortVideosLoading' },
      () =>
        publicApiService.getNewsfeed({
          ...narrowed(TAB_QUERIES.video, SHORT),
          limit,
          skip,
        }),
      { onSuccess: (videos) => this.add(videos ?? []) },
    );
  }

  /** What the feed begins with. While a video plays, they follow those of its screen. */
  begin(videos: NewsfeedPost[]) {
    if (this.player) this.add(videos);
    else this.replace(videos);
  }

  add(videos: NewsfeedPost[]) {
    const held = this.newsfeedShortVideoList;
    const newest = [...held, ...videos, ...held.filter((video) => changed.has(video))];
    this.replace([...new Map(newest.map((video) => [video._id, video])).values()]);
  }

  replace(videos: NewsfeedPost[]) {
    this.newsfeedShortVideoList = videos;
  }

  update(change: PostChange) {
    const held = this.newsfeedShortVideoList;
    this.replace(held.map(change));
    for (const video of this.newsfeedShortVideoList) if (!held.includes(video)) changed.add(video);
  }
}
