import type { NewsfeedPost } from '@/types/newsfeed';

export type PostChange = (post: NewsfeedPost) => NewsfeedPost;
export type PostTest = (post: NewsfeedPost) => boolean;

/** Whatever keeps posts. A pager of posts is one. */
export interface PostHolder {
  update(change: PostChange): void;
  remove?(isGone: PostTest): void;
}

/** One post may be held by several lists at once. A change made here reaches them all. */
export class PostCopies {
  constructor(private readonly holders: () => PostHolder[]) {}

  update(change: PostChange) {
    for (const holder of this.holders()) holder.update(change);
  }

  updatePost(postId: string, change: PostChange) {
    this.update((post) => (post._id === postId ? change(post) : post));
  }

  remove(isGone: PostTest) {
    for (const holder of this.holders()) holder.remove?.(isGone);
  }
}
