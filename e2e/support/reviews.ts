import type { Account, Market } from '@sandbox/data/accounts';
import { KNOWN, type KnownProduct } from '@sandbox/data/catalog/knownProducts';
import { knownProduct } from '@sandbox/data/catalog/products';
import type { SandboxControl } from '@sandbox/SandboxControl';
import type { ApiResponse } from '@/types/api';
import type { ProductReview } from '@/types/review';
import type { App } from './App';

/** The newest reviews of a product, as the back end sends them. */
export async function reviewsOf(sandbox: SandboxControl, product: KnownProduct, market: Market = 'id') {
  const filter = encodeURIComponent(JSON.stringify({ product_id: KNOWN[product] }));
  const answer = await fetch(`${sandbox.origin}/api/public/reviews?filter=${filter}`, {
    headers: { 'VEL-PLATFORM': market },
  });
  const { data }: ApiResponse<[ProductReview, ProductReview]> = await answer.json();
  return data;
}

/** Makes these the only recent reviews. */
export async function stageReviews(sandbox: SandboxControl, reviews: ProductReview[]) {
  await sandbox.answer('GET /api/public/reviews', reviews);
  await sandbox.answer('GET /api/public/reviews?skip=', []);
}

export async function openRecentReviews(app: App, ...launch: Parameters<App['launch']>) {
  await app.launch(...launch);
  await app.open('RecentReviewScreen');
}

export async function openProductReviews(app: App, product: KnownProduct, who: Account | Market) {
  const market = typeof who === 'string' ? who : who.market;
  const { id, combinations, categories, review_stats: reviewStats } = knownProduct(product, market);
  await app.launch(who);
  await app.open('ReviewUserListScreen', {
    id,
    title: 'User Reviews',
    combinations,
    categories,
    reviewStats,
  });
}
