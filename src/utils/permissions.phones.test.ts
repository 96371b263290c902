import { phone } from '@test/native/phone';
import { Linking, Platform } from 'react-native';
import { checkPermissionLocation, checkPermissionMedia, locateUser, requestPermission } from './permissions';

const openSettings = jest.spyOn(Linking, 'openSettings');
const isIos = Platform.OS === 'ios';

beforeEach(() => openSettings.mockReset().mockResolvedValue());

test.each([
  // when in use, always, asked for on, any granted → rejected, blocked, settings opened
  ['granted', 'denied', 'tap', true, [true, false, false]],
  ['granted', 'blocked', 'tap', true, [false, false, false]],
  ['denied', 'denied', 'tap', true, [true, false, true]],
  ['blocked', 'blocked', 'opening', true, [false, true, false]],
  ['limited', 'blocked', 'tap', true, [false, true, true]],
  ['granted', 'blocked', 'tap', false, [false, true, true]],
  ['granted', 'blocked', 'opening', false, [false, true, false]],
  ['unavailable', 'denied', 'tap', false, [true, false, false]],
] as const)(
  'a request answered %s and %s (on %s, any %s)',
  async (location, locationAlways, occasion, any, expected) => {
    phone.permissions = { location, locationAlways };
    const summary = await requestPermission(['LOCATION_WHEN_IN_USE', 'LOCATION_ALWAYS'], occasion, any);

    expect(summary.listPermission).toEqual([
      { permissionType: 'LOCATION_WHEN_IN_USE', permissionStatus: location },
      { permissionType: 'LOCATION_ALWAYS', permissionStatus: locationAlways },
    ]);
    const opened = openSettings.mock.calls.length > 0;
    expect([summary.isHasRejectedPermission, summary.isHasBlockedPermission, opened]).toEqual(expected);
  },
);

test('the silent checks read what each system requires, and prompt for nothing', async () => {
  phone.permissions = { locationAlways: 'denied', photos: 'denied' };

  expect(await checkPermissionLocation()).toBe(!isIos);
  expect(await checkPermissionMedia()).toBe(false);
  expect(phone.prompts).toEqual([]);
});

test('screens asking together share one prompt, and what is blocked is asked for only after a tap', async () => {
  phone.permissions = { camera: 'denied' };
  phone.replies = { camera: 'blocked' };
  await Promise.all([requestPermission(['CAMERA'], 'opening'), requestPermission(['CAMERA'], 'opening')]);
  expect(await requestPermission(['CAMERA'], 'opening')).toMatchObject({ isHasBlockedPermission: true });
  expect(phone.prompts).toEqual(['camera']);

  jest.spyOn(console, 'log').mockImplementation();
  openSettings.mockRejectedValue(new Error('No settings'));
  expect(await requestPermission(['CAMERA'], 'tap')).toMatchObject({ isHasBlockedPermission: true });
  expect(openSettings).toHaveBeenCalledTimes(1);

  // Android 11 and later say so, too, of a first prompt that was closed with Back.
  phone.replies = { camera: 'granted' };
  expect(await requestPermission(['CAMERA'], 'tap')).toMatchObject({ isHasBlockedPermission: false });
  expect(openSettings).toHaveBeenCalledTimes(1);
});

test('locating tells a refusal, a position and a switched-off service apart', async () => {
  phone.permissions = { location: 'denied', locationAlways: 'denied' };
  expect(await locateUser('opening')).toEqual({ status: 'refused', isBlocked: false });

  phone.replies = { location: 'granted' };
  expect(await locateUser('opening')).toEqual({ status: 'found', position: phone.position });

  phone.position = null;
  expect(await locateUser('opening')).toEqual({ status: 'serviceOff' });
  expect(openSettings).not.toHaveBeenCalled();
});
