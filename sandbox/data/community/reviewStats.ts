/*
 * Keeps product ratings in step with what members do at run time. `currentStats` applies the
 * published and deleted reviews to the seeded totals, and `withReviews` puts the result on a copy
 * of the product along with the viewer's own purchase and review marks. The viewer's history is
 * looked up once per call and shared by all the products in it.
 */
import type { Call } from '../../kit/call';
import type { Market } from '../accounts';
import type { CatalogCombination, CatalogProduct } from '../catalog/products';
import type { Member } from '../members';
import { ordersOf } from '../orders/orders';
import { averageOf, reviewChanges, reviewsBy, type StoredReview } from './reviews';

/** The product's `review_stats`, with the reviews published and deleted since the start. */
export function currentStats({ id, review_stats: seeded }: CatalogProduct, market: Market) {
  const changes = reviewChanges(market, id);
  // Hands back the seeded object itself, not a copy, so callers must not modify it.
  if (changes.length === 0) return seeded;

  // Starts from the seeded figure and adds or subtracts each changed review's worth; `Number`
  // turns a true condition into 1.
  const moved = (start: number, worth: (review: StoredReview) => number | boolean) =>
    changes.reduce((sum, { review, sign }) => sum + sign * Number(worth(review)), start);
  const total_reviews = moved(seeded.total_reviews, () => 1);
  // Rebuilds the old sum from average and count, then divides by the new count. Four reviews
  // averaging 4.5 plus a new one of 2 give (18 + 2) / 5 = 4. With no reviews left it returns 0
  // instead of dividing by zero. Results have one decimal.
  const mean = (before: number, worth: (review: StoredReview) => number) =>
    total_reviews && Math.round((moved(before * seeded.total_reviews, worth) / total_reviews) * 10) / 10;
  const aspects = changes.flatMap(({ review }) => Object.keys(review.scores));

  return {
    total_reviews,
    average_rating: mean(seeded.average_rating, averageOf),
    total_recommended_count: moved(
      seeded.total_recommended_count,
      (review) => review.is_recommended === 'yes',
    ),
    total_repurchase_yes_count: moved(
      seeded.total_repurchase_yes_count,
      (review) => review.is_repurchase === 'yes',
    ),
    average_rating_by_types: Object.fromEntries(
      aspects.map((aspect) => [
        aspect,
        mean(seeded.average_rating_by_types[aspect] ?? 0, ({ scores }) =>
          Number(Reflect.get(scores, aspect) ?? 0),
        ),
      ]),
    ),
  };
}

export const receivedLines = (member: Member) =>
  ordersOf(member)
    .filter(({ kivo_state }) => kivo_state === 'Delivered')
    .flatMap(({ products }) => products);

// One call answers many products, and the viewer's history is the same for each.
const histories = new WeakMap<Call, { reviewed: Set<string>; bought: Set<string | undefined> }>();

function historyOf(call: Call, viewer: Member) {
  // The sets are filled at the first lookup in a call and then reused, so a review written later
  // in the same call would not show up in them. The weak key lets an entry go once its call is
  // gone.
  const history = histories.get(call) ?? {
    reviewed: new Set(reviewsBy(viewer).map(({ combinationId }) => combinationId)),
    bought: new Set(receivedLines(viewer).map(({ combination }) => combination?.id)),
  };
  histories.set(call, history);
  return history;
}

/** The product with its current statistics, and with what the viewer has bought and reviewed of it. */
export function withReviews(product: CatalogProduct, call: Call): CatalogProduct {
  const review_stats = currentStats(product, call.market);
  const { viewer } = call;
  // Without a viewer there is no history, so no marks are added.
  if (!viewer) return { ...product, review_stats };

  const { reviewed, bought } = historyOf(call, viewer);
  const marked = (variant: CatalogCombination) => ({
    ...variant,
    is_reviewed: reviewed.has(variant._id),
    is_verified_purchase: bought.has(variant._id),
  });
  return {
    ...product,
    review_stats,
    is_reviewed: product.combinations.some(({ _id }) => reviewed.has(_id)),
    combinations: product.combinations.map(marked),
    default_combination: marked(product.default_combination),
  };
}
