import type { Author } from '@/types/communityUser';
import type { ProductReview, ReviewedProduct } from '@/types/review';
import { coverOf } from '@/utils/products';

export type ReviewCardType = 'expertReview' | 'recentlyReview' | 'mostReview';

export type ReviewCardSource = 'expertscreen' | 'MostRelevantReviews' | 'MyProfile';

export const authorOf = ({ owner, user }: Pick<ProductReview, 'owner' | 'user'>) => owner ?? user;

export const avatarOf = (author: Pick<Author, 'image'> | undefined) => ({
  uri: typeof author?.image === 'string' ? author.image : author?.image?.filepath,
});

export const coverSource = (product: ReviewedProduct | undefined) => ({ uri: coverOf(product?.images)?.url });

/** The card type that suits a review in a mixed list. */
export const cardTypeOf = (review: ProductReview): ReviewCardType | undefined =>
  authorOf(review)?.is_expert_reviewer ? 'expertReview' : undefined;

const UNSOLD_KINDS = ['gwp_non_sellable', 'egift', 'bundle_non_sellable', 'paper_bag'];

/** Whether a tap on the product leads to the shop's page rather than to its review page. */
export const opensShopPage = (product: ReviewedProduct, type?: ReviewCardType) =>
  (type === 'recentlyReview' || type === 'expertReview') &&
  Boolean(product.is_active_in_tavrine) &&
  !UNSOLD_KINDS.includes(product.classification ?? '');
