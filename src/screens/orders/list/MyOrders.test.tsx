import { useNavigation, useRoute } from '@react-navigation/native';
import { renderUi } from '@test/renderUi';
import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ScreenProps } from '@/types/navigation';
import { MyOrders } from './MyOrders';

const Page = () => (
  <MyOrders
    navigation={useNavigation<ScreenProps<'MyOrderScreen'>['navigation']>()}
    route={useRoute<ScreenProps<'MyOrderScreen'>['route']>()}
  />
);

test('a tab that is tapped while the page still opens stays chosen', async () => {
  renderUi(<Page />, { store: await startApp(ACCOUNTS.sari) });
  fireEvent.press(screen.getByRole('tab', { name: 'Dikirim' }));
  // Asked for once the page has opened.
  await act(() => sandbox.received('sort=created_at'));
  expect(screen.getByRole('tab', { name: 'Dikirim' })).toBeSelected();
});
