import { credentials, registration, signIn } from './auth';

export const publicApiService = {
  ...signIn,
  ...registration,
  ...credentials,
};
