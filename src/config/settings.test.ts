import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { readSettings } from './settingRules';
import { SETTINGS } from './settings';

test('names every setting that is missing or malformed', () => {
  const read = () =>
    readSettings(SETTINGS, {
      MS_CART_API_URL: '',
      KIVO_WEB_URL: 'https://example.com/',
      ENABLE_CRASHLYTICS: 'yes',
    });
  expect(read).toThrow(/MS_CART_API_URL is missing.*KIVO_WEB_URL must be.*ENABLE_CRASHLYTICS must be/s);
});

test('.env.example documents every setting', () => {
  const documented = Object.keys(parseEnv(readFileSync('.env.example', 'utf8')));
  expect(documented).toEqual(
    expect.arrayContaining(Object.keys(SETTINGS).map((name) => `EXPO_PUBLIC_${name}`)),
  );
});
