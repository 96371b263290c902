import { watchToasts } from '@test/toasts';
import { Linking, Platform } from 'react-native';
import Share from 'react-native-share';
import { imageSingleShare, openNativeShare, openNativeSingleShare } from './share';

const library = jest.mocked(Share);
const isIos = Platform.OS === 'ios';
const LINK = 'https://shop.example.com/serum';

function installApps(isInstalled: boolean) {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(isIos && isInstalled);
  library.isPackageInstalled.mockResolvedValue({ isInstalled: !isIos && isInstalled, message: '' });
}

beforeEach(() => {
  jest.clearAllMocks();
  installApps(true);
});

afterEach(() => jest.useRealTimers());

test('the sheet has a default title, opens once for two taps, and dismissing it is no failure', async () => {
  library.open.mockRejectedValueOnce(new Error('User did not share'));
  await Promise.all([openNativeShare('', LINK), openNativeShare('', LINK)]);
  expect(library.open.mock.calls).toEqual([[{ title: 'Share via', message: LINK }]]);
});

test('a missing app is named in a toast and nothing is shared', async () => {
  const toasts = watchToasts();
  installApps(false);
  await openNativeSingleShare('Serum', LINK);
  await imageSingleShare({ url: 'file:///card.png' }, 'instagram');

  expect(toasts()).toEqual(['Whatsapp is not installed', 'Instagram is not installed']);
  expect([...library.open.mock.calls, ...library.shareSingle.mock.calls]).toEqual([]);
});

test('a link goes to the app after 200 ms, and to the sheet when the app refuses it', async () => {
  jest.useFakeTimers();
  library.shareSingle.mockRejectedValueOnce(new Error('Refused'));
  void openNativeSingleShare('Serum', LINK, 'twitter');

  await jest.advanceTimersByTimeAsync(199);
  expect(library.shareSingle).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  const content = { title: 'Serum', message: '', url: LINK, social: 'twitter' };
  expect(library.shareSingle).toHaveBeenCalledWith(content);
  expect(library.open).toHaveBeenCalledWith(content);
});

test.each([
  ['instagram', 'instagramstories', 'app'],
  ['whatsapp', 'whatsapp', isIos ? 'sheet' : 'app'],
  ['facebook', 'facebook', isIos ? 'dialog' : 'app'],
] as const)('a picture for %s is shared as %s through the %s', async (app, social, way) => {
  jest.spyOn(console, 'log').mockImplementation();
  await imageSingleShare({ url: 'file:///card.png' }, app);

  const shared = [[expect.objectContaining({ url: 'file:///card.png', social })]];
  expect(library.shareSingle.mock.calls).toEqual(way === 'app' ? shared : []);
  expect(library.open.mock.calls).toEqual(way === 'sheet' ? shared : []);
});
