import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { Platform } from 'react-native';

test('a position without an address keeps the last one, and the maps get the app’s identity but no token', async () => {
  const { pinPoint } = (await startApp(ACCOUNTS.sari)).checkoutStore;
  await pinPoint.getAddressFromCoordinates({ latitude: -6.2437, longitude: 106.7998 });
  await pinPoint.getAddressFromCoordinates({ latitude: 0, longitude: 0 });
  expect(pinPoint.getAddressFromCoordinatesResponse).toContain('Kebayoran Baru');
  expect(pinPoint.getAddressFromCoordinatesError?.reason).toBe('Not Found');

  const names = Object.keys((await sandbox.requests('/geocode'))[0]?.headers ?? {});
  expect(names.filter((name) => /^(x-|authorization|session_id)/.test(name))).toEqual(
    Platform.OS === 'ios' ? ['x-ios-bundle-identifier'] : ['x-android-package', 'x-android-cert'],
  );
});

test('a typed text reaches the place search as one value', async () => {
  const { pinPoint } = (await startApp(ACCOUNTS.sari)).checkoutStore;
  await pinPoint.getAddressSuggestions('Menara Kenanga & #8');
  expect(pinPoint.getAddressSuggestionsResponse).toMatchObject([{ name: 'Menara Kenanga' }]);
  expect((await sandbox.requests('/textsearch'))[0]?.query.query).toBe('Menara Kenanga & #8');
});
