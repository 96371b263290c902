/*
 * Lists, counts, adds and edits product reviews. A new review passes written, which checks that it
 * is complete, and then moderate, which stops spam, repeats and floods; only after both do the
 * order lines, the points and the stored reviews change. An edit goes through written alone and
 * replaces the stored review. Listing, adding and editing all shape their answers with
 * presentReview.
 */
import type { ReviewSubmission } from '@/types/review';
import { findCategory } from '../../data/catalog/categories';
import { amendProducts } from '../../data/catalog/presentation';
import { type CatalogProduct, findProduct } from '../../data/catalog/products';
import { receivedLines, withReviews } from '../../data/community/reviewStats';
import { addReview, removeReview, reviewsBy } from '../../data/community/reviews';
import { findReviews, presentReview } from '../../data/community/reviewViews';
import type { Member } from '../../data/members';
import { changePoints } from '../../data/points';
import { found, refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { paged } from '../../kit/list';
import { newId } from '../../kit/random';
import { table } from '../../kit/state';
import { hoursAgo, now } from '../../kit/time';

// Runs once, as the module loads, not per request.
amendProducts(withReviews);

const SHORTEST_TEXT = 150;
const MOST_IN_A_QUARTER_HOUR = 20;
const MOST_SPAM = 3;
const POINTS = 10;

/**
 * Holds one member _id per spam attempt. Repeated ids are intended, since their number is the
 * count of attempts.
 */
const spamAttempts = table<string>();

/** The part of a review that its writer decides, checked. */
function written(call: Call, product: CatalogProduct) {
  const body = call.body<ReviewSubmission>();
  const { details = '', duration_of_used, is_recommended, is_repurchase, images = [] } = body;
  // The product's category decides which scores are required. Without a category or rating types
  // the list is empty, and no score is asked for.
  const aspects = findCategory(product.default_category?.id ?? '')?.rating_types ?? [];
  // An aspect 'is_texture' is read from the body under that name and kept as 'texture'. A missing
  // score becomes NaN, which fails the range check below.
  const scores = aspects.map(
    (aspect) => [aspect.replace('is_', ''), Number(Reflect.get(body, aspect))] as const,
  );

  const isRated = scores.every(([, score]) => score >= 1 && score <= 5);
  // Pictures are optional, because every holds for an empty list, but each one sent needs a name.
  const isWhole = isRated && details.length >= SHORTEST_TEXT && images.every(({ name }) => name);
  if (!isWhole || !duration_of_used || !is_recommended || !is_repurchase) {
    refuse(400, 'MISSING_PARAMETER', 'The review is not complete');
  }
  // The new _id is spread last, so it replaces any _id that the client sent with a picture.
  return {
    details,
    duration_of_used,
    is_recommended,
    is_repurchase,
    scores: Object.fromEntries(scores),
    images: images.map((image) => ({ ...image, _id: newId() })),
  };
}

/** A text with a link in it counts as spam. */
function moderate(member: Member, details: string) {
  // Comes before the text is examined: after three recorded attempts, a text without links is
  // refused as well.
  if (spamAttempts.where((id) => id === member._id).length >= MOST_SPAM) {
    refuse(400, 'BAD_REQUEST', 'Hai, kamu gagal mengirim review sebanyak 3x. Coba lagi dalam satu jam.');
  }
  if (/https?:|www\./i.test(details)) {
    // Recorded before refusing, because refuse does not return. Three texts with links each get
    // the spam answer; the fourth submission meets the limit above.
    spamAttempts.add(member._id);
    refuse(400, 'BAD_REQUEST', 'Hai, review kamu terdeteksi mengandung spam. Coba cek kembali review kamu.');
  }
  const earlier = reviewsBy(member);
  if (earlier.some((review) => review.details === details)) {
    refuse(400, 'DUPLICATE_REVIEW_CONTENT', 'You have written this review before');
  }
  // A quarter of an hour is hoursAgo(0.25). With 20 reviews in that time, the 21st is refused.
  if (earlier.filter(({ created_at }) => created_at > hoursAgo(0.25)).length >= MOST_IN_A_QUARTER_HOUR) {
    refuse(429, 'ERR_EXCEED_MAX_LIMIT', 'Too many reviews');
  }
}

export const routes: Routes = {
  'GET /reviews': (call) => paged(findReviews(call), call, 10).map((review) => presentReview(review, call)),

  'GET /reviews/count': (call) => findReviews(call).length,

  'POST /reviews': (call) => {
    const { member, market } = call;
    const { product_id = '', product: context } = call.body<ReviewSubmission>();
    const product = found(findProduct(market, product_id), 'Product');
    // The variant must be one of this product's own combinations.
    const variant = found(
      product.combinations.find(({ _id }) => _id === context?.combination.id),
      'Variant',
    );
    const content = written(call, product);
    moderate(member, content.details);

    // Only received lines of this very variant count. There may be none: the review is still
    // accepted and earns points, but is not marked as a verified purchase.
    const purchases = receivedLines(member).filter(({ combination }) => combination?.id === variant._id);
    for (const line of purchases) line.is_reviewed = true;
    changePoints(member, 'review', POINTS);
    const review = addReview({
      ...content,
      _id: newId(),
      newsfeed_id: newId(),
      market,
      memberId: member._id,
      productId: product.id,
      combinationId: variant._id,
      is_verified_purchase: purchases.length > 0,
      created_at: now(),
    });
    return presentReview(review, call);
  },

  'PUT /reviews/:id': (call) => {
    // Searches the member's own reviews only, so the id of someone else's review is answered as
    // not found.
    const review = found(
      reviewsBy(call.member).find(({ _id }) => _id === call.param('id')),
      'Review',
    );
    if (!presentReview(review, call).is_editable)
      refuse(400, 'NOT_EDITABLE', 'A review can be edited only once');
    const content = written(call, found(findProduct(review.market, review.productId), 'Product'));
    // The new content is checked before the old review is removed, so a refused edit loses
    // nothing. Spreading the old review first keeps its _id, newsfeed_id and created_at.
    removeReview(review);
    return presentReview(addReview({ ...review, ...content, edited_at: now() }), call);
  },

  'POST /user-feedback/scan-product-barcode': (call) => ({ _id: newId(), ...call.body() }),
};
