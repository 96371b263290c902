/*
 * Brings reviews, editorials and collections into one post shape and presents them for the caller.
 * Listing and presenting are separate steps: a `ListedPost` is cheap to build and filter, and
 * `presentPost` adds likes, the owner and counts only once a post is to be answered.
 */
import type { NewsfeedPost } from '@/types/newsfeed';
import { found } from '../../kit/answers';
import type { Call } from '../../kit/call';
import { paged } from '../../kit/list';
import { hash } from '../../kit/random';
import { presentCollection, type StoredCollection, visibleCollections } from './collections';
import { commentsOn } from './comments';
import { editorials, type Post } from './editorials';
import { isSeeded, likeState } from './likes';
import { author, writer } from './people';
import { reviewsWhere, type StoredReview } from './reviews';
import { presentReview, subjectOf } from './reviewViews';

/** A review is costly to present, so its post carries the stored one until it is answered. */
export type ListedPost = Post & { stored?: StoredReview };

export const reviewPost = (review: StoredReview): ListedPost => ({
  ...subjectOf(review),
  object_type: 'add-review',
  object_id: review._id,
  owner_id: review.memberId,
  stored: review,
});

function collectionPost(stored: StoredCollection): Post {
  const collection = presentCollection(stored);
  // The names shift here: the collection's `newsfeed_id` becomes the post's `_id`, and its own
  // `_id` becomes `object_id`.
  const { newsfeed_id: _id, _id: object_id, memberId: owner_id, market, created_at } = stored;
  const { visibility_to } = collection;
  return {
    _id,
    object_type: 'collection',
    object_id,
    owner_id,
    market,
    created_at,
    visibility_to,
    collection,
  };
}

/** The articles, videos and collections that the caller may open. */
export const curatedPosts = (call: Call): ListedPost[] => [
  ...editorials.rows,
  ...visibleCollections(call.viewer).map(collectionPost),
];

/** The post that the route's `:id` names. */
export function postOf(call: Call): ListedPost {
  const id = call.param('id');
  // Kept as a function so that the long list of reviews is searched only when no curated post has
  // the id.
  const review = () => reviewsWhere(call.market, ({ newsfeed_id }) => newsfeed_id === id).map(reviewPost)[0];
  return found(curatedPosts(call).find(({ _id }) => _id === id) ?? review(), 'Post');
}

export function presentPost(post: ListedPost, call: Call): NewsfeedPost {
  // Takes `market` and `stored` out of the answer. The calls below still get the whole `post`,
  // since rolling likes needs its market.
  const { market, stored, ...rest } = post;
  return {
    ...rest,
    ...likeState(post, call.viewer),
    owner: author(writer(post.owner_id)),
    review: stored && presentReview(stored, call),
    is_expert_review: stored && writer(post.owner_id).is_expert_reviewer,
    total_comments: commentsOn(post).length,
    total_reshares: isSeeded(post) ? hash(post._id) % 6 : 0,
  };
}

/**
 * Pages first and presents afterwards, so the costly work is done only for the posts on the page.
 */
export const postPage = (posts: ListedPost[], call: Call) =>
  paged(posts, call, 10).map((post) => presentPost(post, call));
