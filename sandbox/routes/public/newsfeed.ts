/*
 * Builds the newsfeed from two sources, curated posts and member reviews turned into posts by
 * reviewPost. The feed and a member's own page merge both, then chosen narrows and sorts them
 * before a page is cut. Single posts are found through postOf, which also serves deleting, liking
 * and reporting.
 */
import type { PostCount, PostType } from '@/types/newsfeed';
import { valueAt } from '@/utils/records';
import { hasBlocked } from '../../data/blocks';
import { collections } from '../../data/community/collections';
import { editorials } from '../../data/community/editorials';
import { likeCount, likeOf, likersOf, toggleLike } from '../../data/community/likes';
import {
  curatedPosts,
  type ListedPost,
  postOf,
  postPage,
  presentPost,
  reviewPost,
} from '../../data/community/posts';
import { fileReport } from '../../data/community/reports';
import { removeReview, reviewsBy } from '../../data/community/reviews';
import { findReviews, recentReviews } from '../../data/community/reviewViews';
import { relationOf } from '../../data/follows';
import { memberById } from '../../data/members';
import { found, refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { matching, paged, sorted } from '../../kit/list';

const TYPES: PostType[] = ['add-review', 'collection', 'article', 'video'];

/**
 * Drops just the posts marked 'private'; one without a visibility stays in.
 */
const publicPosts = (call: Call) =>
  curatedPosts(call).filter(({ visibility_to }) => visibility_to !== 'private');

/** Only the type and the tags are conditions; the filter's other members are switches. No types means all. */
function chosen(posts: ListedPost[], { filter: { object_type, tags }, query }: Call) {
  const types = [valueAt(object_type, '$in') ?? []].flat();
  // An empty type list must let everything through, since includes on it would match nothing.
  const ofType = posts.filter((post) => types.length === 0 || types.includes(post.object_type));
  return sorted(matching(ofType, tags ? { tags } : {}), query.sort || '-created_at');
}

function feed(call: Call) {
  const { market, viewer } = call;
  const posts = [...publicPosts(call), ...recentReviews(call).map(reviewPost)];
  // Market and blocks are checked on the merged list, so the same rule covers curated posts and
  // reviews. The viewer may be absent here.
  return chosen(
    posts.filter((post) => post.market === market && !hasBlocked(viewer?._id, post.owner_id)),
    call,
  );
}

const userOf = (call: Call) => found(memberById(call.param('userId')), 'User');

const reviewPostsOf = (call: Call) => findReviews(call, reviewsBy(userOf(call))).map(reviewPost);

function postsByUser(call: Call) {
  const { _id } = userOf(call);
  return [...publicPosts(call).filter(({ owner_id }) => owner_id === _id), ...reviewPostsOf(call)];
}

export const routes: Routes = {
  'GET /newsfeeds': (call) => postPage(feed(call), call),

  'GET /newsfeeds/count': (call) => feed(call).length,

  'GET /newsfeeds/reviews': (call) => postPage(findReviews(call).map(reviewPost), call),

  'GET /newsfeeds/user/:userId': (call) => {
    const posts = chosen(postsByUser(call), call);
    const size = Number(call.query.per_page);
    // Without a usable per_page, missing or 0, the answer is the usual post page; with one, it is
    // a bare array.
    if (!size) return postPage(posts, call);
    // Pages count from 1: page 3 with per_page 10 skips 20 posts and returns those at indexes 20
    // to 29.
    const skip = (Number(call.query.page ?? 1) - 1) * size;
    return posts.slice(skip, skip + size).map((post) => presentPost(post, call));
  },

  'GET /newsfeeds/user/:userId/countAll': (call): PostCount[] => {
    const posts = postsByUser(call);
    // The counts come from the unpaged list, before chosen applies the type and tag conditions. A
    // type without posts is still listed, with 0.
    return [
      { object_type: 'all', count: posts.length },
      ...TYPES.map((object_type) => ({ object_type, count: matching(posts, { object_type }).length })),
    ];
  },

  'GET /newsfeeds/user-reviews/:userId': (call) => postPage(reviewPostsOf(call), call),

  'GET /newsfeed/:id': (call) => presentPost(postOf(call), call),

  'DELETE /newsfeed/:id': (call) => {
    const { _id, owner_id, stored } = postOf(call);
    // Ownership is checked before the first removal, so a refused call leaves the stores
    // untouched.
    if (owner_id !== call.member._id) refuse(403, 'FORBIDDEN', 'You can delete only your own posts');
    if (stored) removeReview(stored);
    // A post lives in one of several stores. Removing by id from editorials and collections does
    // nothing where no row matches, so the source needs no test. Collections are matched by
    // newsfeed_id, not by their own id.
    editorials.remove((post) => post._id === _id);
    collections.remove(({ newsfeed_id }) => newsfeed_id === _id);
  },

  'GET /newsfeed/:id/likes': (call) => {
    const post = postOf(call);
    return paged(likersOf(post), call).map((member) => {
      const like = likeOf(post, member);
      return { ...like, user: { ...like.user, has_relation: relationOf(call.viewer, member) } };
    });
  },

  'GET /newsfeed/:id/likes/count': (call) => likeCount(postOf(call)),

  'POST /newsfeed/:id/likes': (call) => {
    const post = postOf(call);
    // has_liked comes last, so the toggle's result overrides any such field from likeOf.
    return { ...likeOf(post, call.member), has_liked: toggleLike(post, call.member) };
  },

  'POST /newsfeed/:id/reports': (call) => fileReport(call.member, postOf(call)),
};
