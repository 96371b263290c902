import type { InternalAxiosRequestConfig } from 'axios';
import { insiderLoginEvent } from '@/analytics/insiderTracking/identity';
import { API_USER_ACCOUNTS } from '@/config/endpoints';
import { envConfig } from '@/config/envConfig';
import type { SessionRecord } from '@/types/session';
import { isUnder } from '@/utils/address';
import { dropSessionId, obtainSessionId } from './requestSessionId';

const OWN_BACK_ENDS = [
  envConfig.MS_KIVO_PUBLIC_API_URL,
  envConfig.MS_CATALOG_API_URL,
  envConfig.MS_CART_API_URL,
  envConfig.MS_ORDER_API_URL,
  envConfig.MS_PAYMENT_API_URL,
  envConfig.MS_SHIPPING_API_URL,
  envConfig.MS_POS_API_URL,
  envConfig.MS_ACCOUNTS_API_URL,
  envConfig.MS_REVIEW_API_URL,
  envConfig.MS_ANALYTICS_API_URL,
  envConfig.MS_SSO_SERVER_API_URL,
];

const SIGN_IN_ADDRESS = /auth\/login\/(mobile|facebook)/;

let unreportedId: string | null = null;

/** Gives a signed-in request to one of our back ends, and no other, the token and the session id. */
export async function authorize(
  { url = '', headers }: InternalAxiosRequestConfig,
  session: Partial<SessionRecord>,
) {
  if (!session.token || !session.authenticated || SIGN_IN_ADDRESS.test(url)) return dropSessionId();
  if (!OWN_BACK_ENDS.some((root) => isUnder(url, root))) return;

  const { id, isNew } = await obtainSessionId();
  headers.set('Authorization', `Bearer ${session.token}`);
  headers.set('session_id', id);

  // The account request reports a new id once, whichever of the first requests made it.
  if (isNew) unreportedId = id;
  if (url === API_USER_ACCOUNTS && unreportedId === id) {
    unreportedId = null;
    insiderLoginEvent(id);
  }
}
