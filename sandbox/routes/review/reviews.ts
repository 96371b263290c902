/*
 * Counts reviews and picks popular ones for a brand or a category. The brand route ranks the
 * reviews themselves by likes, while the category route ranks products by their number of reviews
 * and shows one review for each.
 */
import { findCategory } from '../../data/catalog/categories';
import { productsOf } from '../../data/catalog/products';
import { topProducts } from '../../data/catalog/search';
import { likeCount } from '../../data/community/likes';
import { reviewsWhere } from '../../data/community/reviews';
import { findReviews, presentReview, subjectOf } from '../../data/community/reviewViews';
import type { Routes } from '../../kit/call';

const POPULAR = 10;

export const routes: Routes = {
  'GET /reviews/count': (call) => findReviews(call).length,

  'GET /reviews/brands/:id/popular': (call) => {
    const products = productsOf(call.market).filter(({ brand }) => brand._id === call.param('id'));
    // A set, because the test below runs for review after review.
    const ids = new Set(products.map(({ id }) => id));
    return reviewsWhere(call.market, ({ productId }) => ids.has(productId))
      .sort((a, b) => likeCount(subjectOf(b)) - likeCount(subjectOf(a)))
      .slice(0, POPULAR)
      .map((review) => presentReview(review, call));
  },

  'GET /reviews/category/:id/popular': (call) => {
    const filter = { 'categories.id': findCategory(call.param('id'))?._id, is_active_in_review: true };
    // A product without reviews adds nothing to the flattened result, so the answer can be shorter
    // than POPULAR.
    return topProducts(call, filter, '-review_stats.total_reviews', POPULAR).flatMap(({ id }) =>
      reviewsWhere(call.market, ({ productId }) => productId === id)
        .slice(0, 1)
        .map((review) => presentReview(review, call)),
    );
  },
};
