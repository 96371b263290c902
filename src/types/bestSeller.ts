import type { Author } from './communityUser';
import type { Product } from './product';
import type { ReviewedProduct } from './review';

/** What the best-seller page shows when there is no best-seller campaign. */
export interface DefaultBestSeller {
  _id: string;
  id_categories?: { _id: string; name: string; is_active?: boolean }[];
}

export interface BestSellerTab {
  /** 1 for the tab of all categories. */
  _id: string | 1;
  name: string;
}

/** The default record as the store holds it. */
export interface BestSellerTabs extends DefaultBestSeller {
  categories: BestSellerTab[];
}

export interface BestSellerSection {
  slug: string;
  sectionName: string;
  category?: string;
}

export interface ReviewedBestSeller extends Product {
  /** Its latest review. */
  reviews?: {
    _id: string;
    product?: ReviewedProduct;
    details?: string;
    images?: { name: string }[];
    user?: Author;
    average_rating?: number;
  };
}
