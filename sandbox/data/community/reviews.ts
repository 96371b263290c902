import { state } from '../../kit/state';
import type { Market } from '../accounts';
import { newestFirst, type StoredReview, seededReviews } from './reviewSeeds';

export type { StoredReview };

/** What requests have done to the seeded reviews. An edit removes a review and adds its new version. */
const changes = state(() => ({ added: [] as StoredReview[], removed: new Set<StoredReview>() }));

/** Newest first. */
export function reviewsWhere(market: Market, matches: (review: StoredReview) => boolean) {
  const { added, removed } = changes.value;
  const seeded = seededReviews(market).filter((review) => matches(review) && !removed.has(review));
  const fresh = added.filter((review) => review.market === market && matches(review));
  return fresh.length > 0 ? newestFirst([...fresh.reverse(), ...seeded]) : seeded;
}

export const reviewsBy = ({ _id, market }: { _id: string; market: Market }) =>
  reviewsWhere(market, ({ memberId }) => memberId === _id);

export function addReview(review: StoredReview) {
  changes.value.added.push(review);
  return review;
}

export function removeReview(review: StoredReview) {
  const { added, removed } = changes.value;
  if (added.includes(review)) added.splice(added.indexOf(review), 1);
  else removed.add(review);
}

/** Each review of the product that came (1) or went (-1) since the data set was seeded. */
export function reviewChanges(market: Market, productId: number) {
  const { added, removed } = changes.value;
  return [
    ...added.map((review) => ({ review, sign: 1 })),
    ...[...removed].map((review) => ({ review, sign: -1 })),
  ].filter(({ review }) => review.market === market && review.productId === productId);
}

export function averageOf({ scores }: StoredReview) {
  const values = Object.values(scores).map(Number);
  return Math.round((values.reduce((sum, score) => sum + score, 0) / values.length) * 10) / 10;
}
