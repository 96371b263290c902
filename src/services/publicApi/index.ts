import { addresses } from './addresses';
import { appVersions } from './appVersions';
import { credentials, registration, signIn } from './auth';
import { beautyProfile } from './beautyProfile';
import { loyalty } from './loyalty';
import { moderation } from './moderation';
import { orders } from './orders';
import { profile } from './profile';
import { referral } from './referral';
import { reviewFilters } from './reviewFilters';
import { search } from './search';

export const publicApiService = {
  ...appVersions,
  ...search,
  ...signIn,
  ...registration,
  ...credentials,
  ...moderation,
  ...addresses,
  ...beautyProfile,
  ...loyalty,
  ...orders,
  ...profile,
  ...referral,
  ...reviewFilters,
};
