import type { NavigationContainerRef, NavigatorScreenParams, ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp, NativeStackScreenProps } from '@react-navigation/native-stack';
import type { AuthRoutes } from './routes/auth';
import type { BagRoutes } from './routes/bag';
import type { CampaignRoutes } from './routes/campaigns';
import type { CatalogRoutes } from './routes/catalog';
import type { CheckoutRoutes } from './routes/checkout';
import type { DiscoveryRoutes } from './routes/discovery';
import type { EGiftRoutes } from './routes/egift';
import type { GeneralRoutes } from './routes/general';
import type { HomeRoutes } from './routes/home';
import type { LoyaltyRoutes } from './routes/loyalty';
import type { NewsfeedRoutes } from './routes/newsfeed';
import type { NotificationRoutes } from './routes/notifications';
import type { OfflineStoreRoutes } from './routes/offlineStores';
import type { OrderRoutes } from './routes/orders';
import type { PaymentRoutes } from './routes/payment';
import type { ProductRoutes } from './routes/product';
import type { ProfileRoutes } from './routes/profile';
import type { ReviewRoutes } from './routes/reviews';
import type { ReviewWritingRoutes } from './routes/reviewWriting';
import type { SearchRoutes } from './routes/search';
import type { TroviaRoutes } from './routes/trovia';
import type { WishlistRoutes } from './routes/wishlist';

/** Every screen's parameters. A name means the same in each stack that holds it. */
export type ScreenParams = AuthRoutes &
  BagRoutes &
  CampaignRoutes &
  CatalogRoutes &
  CheckoutRoutes &
  DiscoveryRoutes &
  EGiftRoutes &
  GeneralRoutes &
  HomeRoutes &
  LoyaltyRoutes &
  NewsfeedRoutes &
  NotificationRoutes &
  OfflineStoreRoutes &
  OrderRoutes &
  PaymentRoutes &
  ProductRoutes &
  ProfileRoutes &
  ReviewRoutes &
  ReviewWritingRoutes &
  SearchRoutes &
  TroviaRoutes &
  WishlistRoutes;

export type TabName = 'Shop' | 'Review' | 'ScanProduct' | 'Newsfeed' | 'Store' | 'Profile';

export type TabParams = Record<TabName, NavigatorScreenParams<ScreenParams> | undefined>;

/** One flat list, because a route is found by its name alone from anywhere in the app. */
export type RouteParams = ScreenParams & TabParams & { Root: NavigatorScreenParams<TabParams> | undefined };

export type RouteName = keyof RouteParams;

export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RouteParams, Name>;

/** For `useNavigation<StackNavigation>()`, where `push`, `replace` or `pop` is needed. */
export type StackNavigation = NativeStackNavigationProp<RouteParams>;

/** What a helper needs to move around: a screen's prop, `useNavigation()` and the container's ref all fit. */
export type Navigation = Pick<StackNavigation, 'navigate' | 'dispatch' | 'reset' | 'goBack' | 'canGoBack'>;

/** The container's ref, which also knows the page in front. */
export type RootNavigation = Navigation &
  Pick<NavigationContainerRef<ParamListBase>, 'getCurrentRoute' | 'getRootState'>;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
