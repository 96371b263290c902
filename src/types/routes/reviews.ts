import type { CategoryRef } from '../category';
import type { ProductCombination, ReviewStats } from '../product';

export type ReviewRoutes = {
  DetailProductReviewScreen: {
    /** The product's id or slug. */
    id: string | number;
    title?: string;
    isFromScan?: boolean;
  };
  ReviewUserListScreen: {
    /** The product's `id`. */
    id: string | number;
    title: string;
    combinations?: ProductCombination[];
    categories?: CategoryRef[];
    reviewStats?: ReviewStats;
  };
  RecentReviewScreen: undefined;
};
