import { envConfig } from '@/config/envConfig';

/** An SDK without an account is never loaded: its native half is not set up and would throw. */
export const hasAccount = {
  firebase: envConfig.ENABLE_FIREBASE,
  insider: envConfig.ENABLE_INSIDER,
  branch: envConfig.BRANCH_KEY !== '',
  facebook: envConfig.FB_APP_ID !== '',
};
