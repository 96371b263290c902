import { publicApiService } from '@/services/publicApi';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { NewsfeedPost } from '@/types/newsfeed';
import type { PostChange } from '../PostCopies';
import type { Shorts } from './Shorts';

/** The post of one page. */
export class OpenPost {
  getNewsfeedDetailsLoading = false;
  getNewsfeedDetailsResponse: NewsfeedPost | null = null;
  getNewsfeedDetailsError: ApiFailure | null = null;

  constructor(private readonly shorts: Shorts) {
    makeTopic(this);
  }

  /** A short video that was opened from a link plays alone. */
  getNewsfeedDetails(postId: string, asShortVideo = false) {
    return request(this, 'getNewsfeedDetails', () => publicApiService.getNewsfeedDetail(postId), {
      select: (post: NewsfeedPost | null): NewsfeedPost => {
        if (!post) throw new Error('The newsfeed answered without the post');
        return post;
      },
      onSuccess: (post) => {
        if (asShortVideo) this.shorts.replace([post]);
      },
    });
  }

  update(change: PostChange) {
    this.getNewsfeedDetailsResponse &&= change(this.getNewsfeedDetailsResponse);
  }
}
