/*
 * Generates each market's seeded reviews so that they match the `review_stats` already on the
 * products. `build` picks the products and the order of writers, `reviewsOf` makes one review per
 * counted rating, and `seededReviews` keeps the sorted result for later calls. Rank drives the
 * content: low ranks are the pleased reviews, high ranks the disappointed ones.
 */
import type { AspectScores, ReviewForm, ReviewImage, UsageDuration } from '@/types/review';
import { cycle, dice, hash } from '../../kit/random';
import { hoursAgo } from '../../kit/time';
import { reviewPhoto } from '../../pictures/addresses';
import { ACCOUNTS, type Market } from '../accounts';
import { KNOWN } from '../catalog/knownProducts';
import { type CatalogProduct, productsOf } from '../catalog/products';
import { community } from '../members';
import { reviewText } from './reviewTexts';

export interface StoredReview extends ReviewForm {
  _id: string;
  newsfeed_id: string;
  market: Market;
  memberId: string;
  productId: number;
  combinationId: string;
  scores: AspectScores;
  images: ReviewImage[];
  is_verified_purchase: boolean;
  created_at: string;
  edited_at?: string;
}

const DURATIONS: UsageDuration[] = [
  'Less than 1 Week',
  '1 Week - 1 Month',
  '1 - 3 Months',
  '3 - 6 Months',
  '6 Months - 1 Year',
  'More than 1 Year',
];

const DEMO_MEMBER = { id: ACCOUNTS.sari, vn: ACCOUNTS.linh };
const DEMO_REVIEWS = 14;

/** Scores spread evenly around the average, as widely as the scale allows, so that they add up to it. */
function scoreAt(average: number, mood: number) {
  // For an average of 4.2 the spread is 2. Five reviews have moods 0.4, 0.2, 0, -0.2 and -0.4,
  // giving 5, 5, 4, 4 and 3, which average 4.2 again.
  const spread = 1 + Number(average <= 4.5) + Number(average <= 4);
  return Math.max(1, Math.min(5, Math.round(average + spread * mood)));
}

/** As many reviews as the product's `review_stats` count, from the most pleased to the least. */
function reviewsOf(product: CatalogProduct, market: Market, writers: string[]): StoredReview[] {
  const stats = product.review_stats;
  // Limits how far back a review may be dated, together with a cap of 190 days.
  const ageInHours = (Date.now() - Date.parse(product.created_at)) / 3_600_000;

  return Array.from({ length: stats.total_reviews }, (_, rank) => {
    const roll = dice(`review ${market} ${product.id} ${rank}`);
    // One market digit and 21 padded digits, so the ids come to 24 characters with their prefix.
    // Product 42 at rank 7 ends in 42007; ranks must stay below 1000 or they run into the next
    // product's numbers.
    const serial = `${Number(market === 'vn')}${`${product.id * 1000 + rank}`.padStart(21, '0')}`;
    // Runs from just under 0.5 down to just above -0.5, symmetric around zero.
    const mood = 0.5 - (rank + 0.5) / stats.total_reviews;
    const isPleased = rank < stats.total_recommended_count;
    // With 10 reviews, 8 recommended and 6 repurchased, ranks 0 to 5 say 'yes', 6 and 7 'maybe', 8
    // and 9 'no'.
    const hesitation = isPleased ? 'maybe' : 'no';
    const photos = roll.chance(0.4) ? roll.between(1, 3) : 0;

    return {
      _id: `7a${serial}`,
      newsfeed_id: `7b${serial}`,
      market,
      memberId: cycle(writers, rank),
      productId: product.id,
      combinationId: roll.pick(product.combinations)._id,
      scores: Object.fromEntries(
        Object.entries(stats.average_rating_by_types).map(([aspect, average]) => [
          aspect,
          scoreAt(average, mood),
        ]),
      ),
      details: reviewText(roll, market, product.parent_category?.name ?? '', isPleased),
      duration_of_used: roll.pick(DURATIONS),
      is_recommended: isPleased ? 'yes' : 'no',
      is_repurchase: rank < stats.total_repurchase_yes_count ? 'yes' : hesitation,
      images: Array.from({ length: photos }, (_, take) => ({
        _id: `${serial}${take}`,
        name: reviewPhoto(product.id, rank + take),
        description: '',
      })),
      is_verified_purchase: roll.chance(0.6),
      created_at: hoursAgo(1 + roll.next() * Math.min(ageInHours, 24 * 190)),
    };
  });
}

/**
 * Sorts the given array in place and returns it, so pass one that nobody else relies on.
 */
export const newestFirst = <Row extends { created_at: string }>(rows: Row[]) =>
  rows.sort((a, b) => Number(a.created_at < b.created_at) - Number(a.created_at > b.created_at));

function build(market: Market) {
  const ids = community(market).map(({ _id }) => _id);
  const known = new Set<number>(Object.values(KNOWN));
  const reviewed = productsOf(market).filter(({ review_stats }) => review_stats.total_reviews > 0);
  // The well-known products are left for the demo member to review.
  const demoReviewed = reviewed.filter(({ id }) => !known.has(id)).slice(0, DEMO_REVIEWS);

  return newestFirst(
    reviewed.flatMap((product) => {
      const first = hash(product.slug) % ids.length;
      // Rotates the members by the slug's hash, so products do not all start with the same
      // writers: [a, b, c, d] with `first` 2 becomes [c, d, a, b].
      const writers = [...ids.slice(first), ...ids.slice(0, first)];
      if (demoReviewed.includes(product)) writers.unshift(DEMO_MEMBER[market]._id);
      return reviewsOf(product, market, writers);
    }),
  );
}

// Tens of thousands, so they are built once and shared across resets: never change one.
const built: Partial<Record<Market, readonly StoredReview[]>> = {};

export function seededReviews(market: Market) {
  built[market] ??= build(market);
  return built[market];
}
