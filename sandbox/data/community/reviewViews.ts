/*
 * Finds stored reviews for a call and shapes them for the answer. Searching works on `facts`, a
 * flat view of each review whose field names match the ones filters and sorts use, and hands back
 * the stored reviews. `presentReview` is the separate, costlier step that adds the writer,
 * product, likes and current statistics, so it can be left until the wanted reviews are known.
 */
import type { Filter } from '@/types/api';
import type { ProductReview } from '@/types/review';
import { found } from '../../kit/answers';
import type { Call } from '../../kit/call';
import { matching, sorted, without } from '../../kit/list';
import { hasBlocked } from '../blocks';
import { findProduct } from '../catalog/products';
import { likeCount, likeState } from './likes';
import { author, beautyTagsOf, writer } from './people';
import { currentStats } from './reviewStats';
import { averageOf, reviewsWhere, type StoredReview } from './reviews';

/** Lists that name neither a product nor a writer go back only this far. */
const RECENT = 400;

/**
 * Filter keys that no `facts` row has a field for. They are removed before matching, so that they
 * are not tested against missing fields.
 */
const SWITCHES = [
  'is_published',
  'elastic_search',
  'object_type',
  'is_not_product_detail',
  'is_new_response',
];

const productOf = ({ market, productId }: StoredReview) => found(findProduct(market, productId), 'Product');

/** What a seeded post's likes and comments are rolled from. */
export const subjectOf = ({ newsfeed_id, market, created_at }: StoredReview) => ({
  _id: newsfeed_id,
  market,
  created_at,
});

/**
 * A review is editable only by its own writer: once for an ordinary member, as `edited_at` then
 * blocks it, and repeatedly for an expert.
 */
export function presentReview(review: StoredReview, call: Call): ProductReview {
  // What remains in `written` goes into the answer as it is, so a new stored field shows up there
  // unless it is taken out here. The scores are spread flat beside it, one property per aspect.
  const { market, memberId, productId, combinationId, scores, ...written } = review;
  const member = writer(memberId);
  const product = productOf(review);
  const { id, _id, name, slug, brand, images, classification, combinations, default_category } = product;
  const { is_active_in_tavrine, is_active_in_review, is_in_stock, is_pre_order, pack_detail } = product;
  // May be undefined when the product no longer lists the combination, hence the optional access
  // to its attributes below.
  const variant = combinations.find((combination) => combination._id === combinationId);
  const review_stats = currentStats(product, market);

  return {
    ...written,
    ...scores,
    ...likeState(subjectOf(review), call.viewer),
    object_type: 'add-review',
    owner: author(member),
    user: author(member),
    average_rating: averageOf(review),
    updated_at: review.edited_at ?? review.created_at,
    is_editable: call.viewer === member && (!review.edited_at || Boolean(member.is_expert_reviewer)),
    product_id: productId,
    product: {
      id,
      _id,
      name,
      slug,
      brand,
      images,
      classification,
      combinations,
      default_category,
      is_active_in_tavrine,
      is_active_in_review,
      is_in_stock,
      is_pre_order,
      pack_detail,
      review_stats,
      is_in_stock_tavrine: is_in_stock,
      counter_review_rating: review_stats.average_rating,
      counter_review_user: review_stats.total_reviews,
      combination: { id: combinationId, attribute: variant?.attributes, preorder: variant?.preorder },
    },
  };
}

/** A review under the names that filters and sorts use. */
function facts(review: StoredReview) {
  const member = writer(review.memberId);
  const { brand, categories } = productOf(review);
  // Wraps each tag id in an object, so that a filter reaches it by the path `skin_types.id` or
  // `hair_types.id`.
  const tagIds = (word: RegExp) => beautyTagsOf(member, word).map(({ _id }) => ({ id: _id }));
  return {
    review,
    created_at: review.created_at,
    average_rating: averageOf(review),
    images: review.images.length > 0,
    is_verified_purchase: review.is_verified_purchase,
    is_expert_reviewer: member.is_expert_reviewer,
    is_highlight: review.is_recommended === 'yes',
    total_likes: likeCount(subjectOf(review)),
    product: { brand, categories, combination: { id: review.combinationId } },
    user: {
      is_expert_reviewer: member.is_expert_reviewer,
      birthday_date: member.birthday_date ?? member.date_of_birth,
      skin_types: tagIds(/kulit|undertone/),
      hair_types: tagIds(/rambut/),
    },
  };
}

export const recentReviews = (call: Call) => reviewsWhere(call.market, () => true).slice(0, RECENT);

/** The reviews that meet the call's filter, in the order it asks for. */
export function findReviews(call: Call, among?: StoredReview[]) {
  const { product_id, average_rating, ...rest } = without(call.filter, ...SWITCHES);
  // An unknown product leaves this undefined, and the test below looks at `product_id` instead, so
  // the result is an empty list and not the recent reviews.
  const productId = product_id === undefined ? undefined : findProduct(call.market, String(product_id))?.id;
  const candidates =
    among ??
    (product_id === undefined
      ? recentReviews(call)
      : reviewsWhere(call.market, (row) => row.productId === productId));

  // Several rating ranges are alternatives: a review needs to fall into just one of them.
  const ranges: Filter = Array.isArray(average_rating)
    ? { $or: average_rating.map((range) => ({ average_rating: range })) }
    : {};
  const viewerId = call.viewer?._id;
  // Blocked writers are dropped before `facts` runs, which saves looking up their products and
  // likes.
  const visible = candidates.filter(({ memberId }) => !hasBlocked(viewerId, memberId));
  // Relevance is measured by the number of likes, a field that `facts` supplies.
  const sort = call.query.sort === 'most_relevant' ? '-total_likes' : call.query.sort;
  return sorted(matching(visible.map(facts), { ...rest, ...ranges }), sort).map(({ review }) => review);
}
