import { renderUi } from '@test/renderUi';
import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Header, type HeaderProps } from './Header';

const buttons = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);

test.each<[HeaderProps, string[]]>([
  [{ type: 'right', bag: true }, ['Shopping bag', 'More options']],
  [{ type: 'right', setting: true, threedots: false }, ['Notification settings']],
  [{ type: 'right', search: true, refresh: true }, ['Search', 'Reload', 'More options']],
  [{ type: 'right', search: true, params: { title: 'Category' } }, ['More options']],
  [{ type: 'wishlist', notification: true }, ['Shopping bag']],
  [{ bag: true }, ['Back']],
])('%j draws %j', (props, labels) => {
  renderUi(<Header {...props} />);
  expect(buttons()).toEqual(labels);
});

test('the back button acts as the finger lands, and can lead to the order list', () => {
  const { currentRoute } = renderUi(<Header orderCustomBack />, { routes: ['MyOrderScreen'] });
  fireEvent(screen.getByLabelText('Back'), 'pressIn');
  expect(currentRoute()).toMatchObject({ name: 'MyOrderScreen', params: { activeTab: 'ALL' } });
});

test('the badges follow the counts, and those of the notification centre win even at zero', async () => {
  const store = await startApp(ACCOUNTS.sari);
  const { counters } = store.shopStore;
  const { currentRoute } = renderUi(<Header type="newsfeed" />, {
    store,
    routes: ['NotificationCenterScreen'],
  });

  await sandbox.answer('GET /api/cart', 100);
  await sandbox.answer('notification', { event: 1, info: 0, pesanan: 2, promo: 4 });
  await act(() => Promise.all([counters.getCounterCartData(), counters.getCounterNotificationData()]));
  expect(screen.getByText('99+')).toBeOnTheScreen();
  expect(screen.getByText('7')).toBeOnTheScreen();

  await sandbox.answer('notification', { event: 0, info: 0, pesanan: 0, promo: 0 });
  await act(() => store.NotificationStore.inbox.getAllNotificationCountData());
  expect(screen.queryByText('7')).toBeNull();

  fireEvent.press(screen.getByLabelText('Notifications'));
  expect(currentRoute()?.name).toBe('NotificationCenterScreen');
});

test.each([
  ['Notifications', 'Shop', { sendGoBack: true, name: 'ShopScreen', screen: 'NotificationCenterScreen' }],
  ['My QR code', 'Profile', { sendGoBack: true }],
])('%s sends a guest to sign in on the %s tab', (label, tab, params) => {
  const { currentRoute } = renderUi(<Header type="profile" />, { routes: ['Shop', 'Profile'] });
  fireEvent.press(screen.getByLabelText(label));
  expect(currentRoute()).toMatchObject({ name: tab, params: { screen: 'LoginScreen', params } });
});

test('the QR sheet encodes the bare user name', async () => {
  renderUi(<Header type="profile" />, { store: await startApp(ACCOUNTS.sari) });
  fireEvent.press(screen.getByLabelText('My QR code'));
  expect(await screen.findByText('@sari')).toBeOnTheScreen();
  expect(screen.UNSAFE_getByProps({ value: 'sari' })).toBeTruthy();
});

test('on a page without a link the menu offers no Share, and its wishlist asks a guest to sign in', () => {
  const { currentRoute } = renderUi(<Header type="right" isReview />, { routes: ['LoginScreen'] });
  fireEvent.press(screen.getByLabelText('More options'));
  expect(screen.getByText('Back to Review Home')).toBeOnTheScreen();
  expect(screen.queryByText('Share')).toBeNull();

  fireEvent.press(screen.getByText('Wishlist'));
  expect(currentRoute()).toMatchObject({ name: 'LoginScreen', params: { sendGoBack: true } });
});
