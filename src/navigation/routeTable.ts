import type { ScreenParams } from '@/types/navigation';
import { MAIN_STACKS, type RouteEntry, type RouteTable, type ScreenName, type StackName } from './routeEntry';
import { authRoutes } from './routes/auth';
import { bagRoutes } from './routes/bag';
import { campaignRoutes } from './routes/campaigns';
import { catalogRoutes } from './routes/catalog';
import { checkoutRoutes } from './routes/checkout';
import { discoveryRoutes } from './routes/discovery';
import { egiftRoutes } from './routes/egift';
import { generalRoutes } from './routes/general';
import { homeRoutes } from './routes/home';
import { loyaltyRoutes } from './routes/loyalty';
import { newsfeedRoutes } from './routes/newsfeed';
import { notificationRoutes } from './routes/notifications';
import { offlineStoreRoutes } from './routes/offlineStores';
import { orderRoutes } from './routes/orders';
import { paymentRoutes } from './routes/payment';
import { productRoutes } from './routes/product';
import { profileRoutes } from './routes/profile';
import { reviewRoutes } from './routes/reviews';
import { reviewWritingRoutes } from './routes/reviewWriting';
import { searchRoutes } from './routes/search';
import { troviaRoutes } from './routes/trovia';
import { wishlistRoutes } from './routes/wishlist';

const ROUTES: RouteTable<ScreenParams> = {
  ...authRoutes,
  ...bagRoutes,
  ...campaignRoutes,
  ...catalogRoutes,
  ...checkoutRoutes,
  ...discoveryRoutes,
  ...egiftRoutes,
  ...generalRoutes,
  ...homeRoutes,
  ...loyaltyRoutes,
  ...newsfeedRoutes,
  ...notificationRoutes,
  ...offlineStoreRoutes,
  ...orderRoutes,
  ...paymentRoutes,
  ...productRoutes,
  ...profileRoutes,
  ...reviewWritingRoutes,
  ...reviewRoutes,
  ...searchRoutes,
  ...troviaRoutes,
  ...wishlistRoutes,
};

// Each entry was checked against its own route's parameters above; a navigator treats them all alike.
const ENTRIES = Object.entries(ROUTES) as [ScreenName, RouteEntry][];

export type StackRoute = RouteEntry & { name: ScreenName };

/** The routes of `stack`, each as it appears there. */
export const routesOf = (stack: StackName): StackRoute[] =>
  ENTRIES.filter(([, { stacks = MAIN_STACKS }]) => stacks.includes(stack)).map(([name, entry]) => ({
    name,
    ...entry,
    ...entry.in?.[stack],
  }));
