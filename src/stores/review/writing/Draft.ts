import { publicApiService } from '@/services/publicApi';
import { request } from '@/stores/core/request';
import { revokeTickets } from '@/stores/core/tickets';
import { makeTopic, resetTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { Product, ProductCombination } from '@/types/product';
import type { AspectRatings, ProductReview, ReviewedProductContext } from '@/types/review';
import { getCombinationAttributeValue } from '@/utils/variantTexts';
import type { Photos } from './Photos';

/** What the steps settle one after the other. */
type Settled = Pick<
  Draft,
  | 'reviewProductCombination'
  | 'reviewProductNeededData'
  | 'reviewRating'
  | 'getProductDetailResponse'
  | 'reviewPoductDetails'
  | 'editReviewData'
>;

type VariantField = '_id' | 'id' | 'attributes' | 'is_active_in_review' | 'is_verified_purchase';

interface Reviewed {
  /** The product's `id`. */
  id: Product['id'];
  /** A product's variant, an order line's, or that of the review under edit. */
  combination?: Partial<Pick<ProductCombination, VariantField>>;
  /** The variant's attributes, from whichever member its record keeps them in. */
  attributes?: object;
}

/**
 * What one step of the writing flow hands to the next. Reviews can be under way in several tabs, so a step takes
 * what it was opened for, and puts it back before it goes on.
 */
export class Draft {
  reviewProductCombination: ReviewedProductContext | null = null;
  reviewProductNeededData: { isVerifiedPurchase?: boolean } | null = null;
  reviewRating: AspectRatings | null = null;

  getProductDetailLoading = false;
  getProductDetailResponse: Product | null = null;
  getProductDetailError: ApiFailure | null = null;
  /** The same product, which outlives the form for the share image. */
  reviewPoductDetails: Product | null = null;

  editReviewData: ProductReview | null = null;
  /** The addresses of its photos that the user keeps. */
  editReviewPhotos: string[] = [];

  constructor(private readonly held: { photos: Photos }) {
    makeTopic(this);
  }

  get settled(): Settled {
    const { reviewProductCombination, reviewProductNeededData, reviewRating, editReviewData } = this;
    const { getProductDetailResponse, reviewPoductDetails } = this;
    return {
      reviewProductCombination,
      reviewProductNeededData,
      reviewRating,
      getProductDetailResponse,
      reviewPoductDetails,
      editReviewData,
    };
  }

  putBack(settled: Partial<Settled>) {
    Object.assign(this, settled);
  }

  setReviewedProduct({ id, combination = {}, attributes }: Reviewed) {
    const text = (keyLabels: boolean) =>
      getCombinationAttributeValue(attributes, { keyLabels, joiner: ' - ' }).text;
    const variant = text(true);

    this.reviewProductNeededData = { isVerifiedPurchase: combination.is_verified_purchase };
    this.reviewProductCombination = {
      product: {
        combination: {
          attribute: combination.attributes,
          id: combination._id || combination.id,
          is_active_in_review: combination.is_active_in_review,
          variant,
          label: text(false),
        },
        variant,
        id,
      },
    };
  }

  getProductDetailData(productId: string | number) {
    this.getProductDetailResponse = null;
    this.reviewPoductDetails = null;
    return request(this, 'getProductDetail', () => publicApiService.getProductDetail(productId), {
      onSuccess: (product) => {
        this.reviewPoductDetails = product;
      },
    });
  }

  clearReviewProductDetailData() {
    this.reviewPoductDetails = null;
  }

  setReviewRating(ratings: AspectRatings) {
    this.reviewRating = ratings;
  }

  setEditReviewData(review: ProductReview | null) {
    this.editReviewData = review;
  }

  setEditReviewPhotos(addresses: string[]) {
    this.editReviewPhotos = addresses;
  }

  /** Drops the product; with `all` the ratings and photos go too. With `part`, only the photos go. */
  resetReviewProductForm(all = false, part?: 'photos') {
    if (all || part) resetTopic(this.held.photos);
    if (part) return;

    this.reviewProductCombination = null;
    this.reviewProductNeededData = null;
    if (all) {
      this.reviewRating = null;
      return;
    }
    revokeTickets(this);
    this.getProductDetailLoading = false;
    this.getProductDetailResponse = null;
    this.getProductDetailError = null;
  }
}
