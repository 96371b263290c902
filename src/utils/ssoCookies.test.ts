import { runInNewContext } from 'node:vm';
import { envConfig } from '@/config/envConfig';
import { constructSsoTokenCookies } from './ssoCookies';

const SHOP = 'https://www.shop.example/help';

function cookiesSet(script: string, hostname: string) {
  const cookies: string[] = [];
  const document = Object.defineProperty({}, 'cookie', { set: (cookie: string) => cookies.push(cookie) });
  runInNewContext(script, { document, location: { hostname } });
  return cookies;
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2024-06-15T12:00Z') });
  jest.replaceProperty(envConfig, 'SSO_COOKIE_DOMAINS', ['.community.example', '.shop.example']);
  jest.replaceProperty(envConfig, 'SSO_STAGING_COOKIE_DOMAIN', '.staging.example');
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('our own page gets the token for a year, whatever characters it holds', () => {
  const token = `a'"\\\n);steal(`;
  expect(cookiesSet(constructSsoTokenCookies(token, true, SHOP), 'shop.example')).toEqual([
    `sso_token=${token}; expires=Sun, 15 Jun 2025 12:00:00 GMT; path=/; domain=.shop.example;`,
  ]);
});

test.each(['https://evilshop.example', 'https://shop.example.evil.test', 'https://shop.example@evil.test'])(
  '%s never sees the token, whether opened first or reached later',
  (url) => {
    expect(constructSsoTokenCookies('secret', true, url)).not.toContain('secret');
    expect(cookiesSet(constructSsoTokenCookies('secret', true, SHOP), new URL(url).hostname)).toEqual([]);
  },
);

test('a staging build signs in on the staging domain only', () => {
  jest.replaceProperty(envConfig, 'MS_KIVO_PUBLIC_API_URL', 'https://api.staging.example');
  expect(constructSsoTokenCookies('secret', true, SHOP)).not.toContain('secret');
  const script = constructSsoTokenCookies('secret', true, 'https://shop.staging.example');
  expect(cookiesSet(script, 'shop.staging.example')).toEqual([
    expect.stringMatching(/secret.*=\.staging\.example;/),
  ]);
});

test('signed out, the cookie is expired on every domain', () => {
  expect(cookiesSet(constructSsoTokenCookies('stale', false, SHOP), 'shop.example')).toEqual(
    ['staging', 'community', 'shop'].map(
      (site) => `sso_token=; expires=Thu, 01 Jan 1970 00:00:00 GMT; path=/; domain=.${site}.example;`,
    ),
  );
});
