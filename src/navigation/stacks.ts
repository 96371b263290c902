import type { ScreenName, StackName } from './routeEntry';

export type TabStackName = Exclude<StackName, 'root'>;

export const FIRST_ROUTES: Record<TabStackName, ScreenName> = {
  shop: 'ShopScreen',
  review: 'ReviewScreen',
  newsfeed: 'NewsfeedScreen',
  profile: 'ProfileScreen',
  guest: 'LoginScreen',
  scan: 'ScanProductScreen',
  store: 'OurStoreScreen',
};

/** These slide in the same way on both systems, and their taller headers keep the title apart from the arrow. */
export const isSmallStack = (stack: StackName) => stack === 'guest' || stack === 'scan' || stack === 'store';
