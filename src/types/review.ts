import type { Author } from './communityUser';
import type { PostLike, PostType } from './newsfeed';
import type { CombinationAttributes, Preorder, Product } from './product';

export type UsageDuration =
  | 'Less than 1 Week'
  | '1 Week - 1 Month'
  | '1 - 3 Months'
  | '3 - 6 Months'
  | '6 Months - 1 Year'
  | 'More than 1 Year';

/** The scores as they are sent, from 1 to 5 for each of the category's `rating_types`. */
export type AspectRatings = Partial<Record<`is_star_${string}`, number>>;

/** The same scores as a review keeps them, such as `star_packaging`. */
export type AspectScores = Partial<Record<`star_${string}`, number>>;

export interface ReviewImage {
  _id?: string;
  /** The photo's address. */
  name: string;
  description?: string;
}

export interface ReviewedCombination {
  id?: string;
  /** A stored review says `attribute` where a product's variant says `attributes`. */
  attribute?: CombinationAttributes;
  attributes?: CombinationAttributes;
  preorder?: Preorder[];
  is_active_in_review?: boolean;
}

export interface ReviewedProduct extends Partial<Omit<Product, 'combination'>> {
  id: Product['id'];
  combination?: ReviewedCombination;
  /** The product's average score. */
  counter_review_rating?: number;
  /** Its number of reviews. */
  counter_review_user?: number;
}

export interface ReviewForm {
  duration_of_used: UsageDuration;
  is_repurchase: 'yes' | 'no' | 'maybe';
  is_recommended: 'yes' | 'no';
  /** May hold U+FFFC where pictures were pasted. */
  details: string;
}

export interface ProductReview extends Partial<ReviewForm>, AspectScores {
  _id: string;
  /** The reviewer's name. */
  name?: string;
  /** The author. The review back end names them in `user` as well, or only there. */
  owner?: Author;
  user?: Author;
  product?: ReviewedProduct;
  product_id?: Product['id'];
  /** From 1 to 5; some lists give it already formatted. */
  average_rating?: number | string;
  images?: ReviewImage[];
  is_verified_purchase?: boolean;
  /** Only experts may edit more than once. */
  is_editable?: boolean;
  created_at?: string;
  edited_at?: string;
  updated_at?: string;

  /** The post that wraps the review. Likes, reports and deletion go to it. */
  newsfeed_id?: string;
  object_type?: PostType;
  has_liked?: boolean;
  total_likes?: number;
  likes?: PostLike[];
}

export type ReviewListType = 'expert' | 'most_relevant' | 'user_reviews' | 'recent' | 'recentreview';

/** The product and the variant under review. */
export interface ReviewedProductContext {
  product: {
    combination: Pick<ReviewedCombination, 'attribute' | 'id' | 'is_active_in_review'> & {
      /** The attributes with their names. */
      variant: string;
      /** The same without the names. */
      label: string;
    };
    variant: string;
    id: Product['id'];
  };
}

export interface ReviewSubmission extends ReviewedProductContext, AspectRatings, ReviewForm {
  /** The platform tag, such as "review-ios". */
  source: string;
  product_id: Product['id'];
  edited_at?: string;
  tags: string[];
  images: ReviewImage[];
}

/** The refusals that get an alert on the form instead of a toast. */
export type ReviewSubmitError =
  'DUPLICATE_REVIEW_CONTENT' | 'CREATE_REVIEW_FAILED' | 'ERR_EXCEED_MAX_LIMIT' | 'BLOCKED_REVIEW_ALERT';
