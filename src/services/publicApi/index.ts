import { addresses } from './addresses';
import { appVersions } from './appVersions';
import { credentials, registration, signIn } from './auth';
import { beautyProfile } from './beautyProfile';
import { collections } from './collections';
import { comments } from './comments';
import { experts } from './experts';
import { follows } from './follows';
import { loyalty } from './loyalty';
import { moderation } from './moderation';
import { newsfeed } from './newsfeed';
import { notifications } from './notifications';
import { orders } from './orders';
import { profile } from './profile';
import { referral } from './referral';
import { reviewBrowsing } from './reviewBrowsing';
import { reviewFilters } from './reviewFilters';
import { reviewProducts } from './reviewProducts';
import { reviews } from './reviews';
import { search } from './search';
import { trovia } from './trovia';

export const publicApiService = {
  ...collections,
  ...comments,
  ...experts,
  ...follows,
  ...newsfeed,
  ...reviewBrowsing,
  ...reviewProducts,
  ...reviews,
  ...appVersions,
  ...search,
  ...signIn,
  ...registration,
  ...credentials,
  ...moderation,
  ...addresses,
  ...beautyProfile,
  ...loyalty,
  ...notifications,
  ...trovia,
  ...orders,
  ...profile,
  ...referral,
  ...reviewFilters,
};
