import type { ReviewRoutes } from '@/types/routes/reviews';
import { leftTitle } from '../header/headerSpec';
import { MAIN_STACKS, type RouteTable } from '../routeEntry';

export const reviewRoutes: RouteTable<ReviewRoutes> = {
  DetailProductReviewScreen: {
    stacks: MAIN_STACKS,
  },
  ReviewUserListScreen: {
    stacks: ['shop', 'review'],
    header: ({ title }) => leftTitle(title),
  },
  RecentReviewScreen: {
    stacks: ['review', 'newsfeed', 'profile'],
    header: () => leftTitle('Recently Reviewed'),
  },
};
