import { Platform } from 'react-native';
import { checkerJSONStrify, getMajorVersionIOS } from './iosVersion';

const isIos = Platform.OS === 'ios';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['16.7.2', 16, '{"a":1}'],
  ['17.0', 17, { a: 1 }],
])('system version %s counts on iOS alone', (version, major, onIos) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  expect(getMajorVersionIOS()).toBe(isIos ? major : 0);
  expect(checkerJSONStrify({ a: 1 })).toEqual(isIos ? onIos : '{"a":1}');
});
