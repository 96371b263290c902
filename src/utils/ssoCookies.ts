import { envConfig } from '@/config/envConfig';
import { getCurrentDate } from './dateUtils';
import { currentSession } from './session';

const EXPIRED = new Date(0);

const dotted = (domain: string) => domain.replace(/^\.?/, '.');

function isOnDomain(url: string, domain: string) {
  try {
    return `.${new URL(url).hostname}`.endsWith(dotted(domain));
  } catch {
    return false;
  }
}

function setCookie(token: string, expires: Date, domain: string) {
  const cookie = `sso_token=${token}; expires=${expires.toUTCString()}; path=/; domain=${domain};`;
  return `document.cookie = ${JSON.stringify(cookie)};`;
}

// The script also runs on every page the user goes on to. It calls no method, as a page can replace any.
const PAGE_TEST = `function isOn(domain) {
  var host = '.' + location.hostname, start = host.length - domain.length;
  for (var i = 0; i < domain.length; i++) if (start < 0 || host[start + i] !== domain[i]) return false;
  return true;
}`;

/**
 * The script that carries the user's sign-in, or its absence, into a web view that opens `pageUrl`.
 * It holds the token only when that page is on one of our own domains.
 */
export function constructSsoTokenCookies(
  token: string | null | undefined,
  authenticated: boolean,
  pageUrl: string,
) {
  const { SSO_COOKIE_DOMAINS: production, SSO_STAGING_COOKIE_DOMAIN: staging } = envConfig;
  if (!token || !authenticated) {
    return [staging, ...production].map((domain) => setCookie('', EXPIRED, domain)).join('');
  }

  const domains = isOnDomain(envConfig.MS_KIVO_PUBLIC_API_URL, staging) ? [staging] : production;
  if (!domains.some((domain) => isOnDomain(pageUrl, domain))) return 'true;';

  const expires = getCurrentDate().add(1, 'year').toDate();
  const statements = domains.map(
    (domain) => `if (isOn(${JSON.stringify(dotted(domain))})) ${setCookie(token, expires, domain)}`,
  );
  return `(function () { ${PAGE_TEST} ${statements.join(' ')} })(); true;`;
}

/**
 * What a web view that opens now knows of the user. A guest's is incognito, as the request for its first page,
 * which no script precedes, would still carry the cookie of an earlier session.
 */
export function webIdentity(ssoToken: string | null, pageUrl: string) {
  const { authenticated } = currentSession();
  return {
    incognito: !authenticated,
    injectedJavaScriptBeforeContentLoaded: constructSsoTokenCookies(ssoToken, authenticated, pageUrl),
  };
}

/** The same for a page without sign-on. */
export const guestIdentity = () => (currentSession().authenticated ? undefined : webIdentity(null, ''));
