import { DetailProductReviewScreen } from '@/screens/product/reviewPage/DetailProductReviewScreen';
import { RecentReviewScreen } from '@/screens/reviewLists/RecentReviewScreen';
import { ReviewUserListScreen } from '@/screens/reviewLists/ReviewUserListScreen';
import type { ReviewRoutes } from '@/types/routes/reviews';
import { leftTitle } from '../header/headerSpec';
import { MAIN_AND_GUEST, type RouteTable } from '../routeEntry';

export const reviewRoutes: RouteTable<ReviewRoutes> = {
  DetailProductReviewScreen: {
    screen: () => DetailProductReviewScreen,
  },
  ReviewUserListScreen: {
    screen: () => ReviewUserListScreen,
    stacks: MAIN_AND_GUEST,
    header: ({ title }) => leftTitle(title),
  },
  RecentReviewScreen: {
    screen: () => RecentReviewScreen,
    header: () => leftTitle('Recently Reviewed'),
  },
};
