import { appVersions } from './appVersions';
import { credentials, registration, signIn } from './auth';

export const publicApiService = {
  ...appVersions,
  ...signIn,
  ...registration,
  ...credentials,
};
