import { useNavigation, useRoute } from '@react-navigation/native';
import { renderUi } from '@test/renderUi';
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { RootStore } from '@/stores/RootStore';
import type { ScreenProps } from '@/types/navigation';
import { CreditCardScreen } from './CreditCardScreen';

jest.unmock('react-native-webview');
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: jest.fn() },
}));

type Props = ScreenProps<'CreditCardScreen'>;
const Page = () => (
  <CreditCardScreen navigation={useNavigation<Props['navigation']>()} route={useRoute<Props['route']>()} />
);

test('a link to the app of the bank opens it and leaves the page of the bank on show', () => {
  const store = new RootStore();
  store.checkoutStore.order.placeOrdersResponse = {
    _id: 'order',
    payment_response: { redirect_url: 'https://issuer.example/3ds' },
  };
  // The phone denies knowing an app that the build doesn't name, but opens it.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  renderUi(<Page />, { store });
  for (const url of ['about:srcdoc', 'https://bank.example/code', 'mybank://approve'])
    fireEvent(screen.getByLabelText('3-D Secure'), 'shouldStartLoadWithRequest', {
      nativeEvent: { url, lockIdentifier: 1 },
    });
  expect(open.mock.calls).toEqual([['mybank://approve']]);
});
