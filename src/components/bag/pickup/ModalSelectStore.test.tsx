import { phone } from '@test/native/phone';
import { renderUi } from '@test/renderUi';
import { ACCOUNTS, startApp } from '@test/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as Location from 'expo-location';
import { useSheet } from '../../BaseModal/useSheet';
import { ModalSelectStore } from './ModalSelectStore';

let open = () => {};
function Picker() {
  const sheet = useSheet();
  open = sheet.present;
  return <ModalSelectStore sheet={sheet} onPress={jest.fn()} onPressSeeProduct={jest.fn()} />;
}

test('whoever has just allowed her location is not told to while the phone looks for it', async () => {
  phone.permissions = { location: 'denied', locationAlways: 'denied' };
  renderUi(<Picker />, { store: await startApp(ACCOUNTS.sari) });
  act(open);
  const allow = await screen.findByRole('button', { name: /lokasi|location/i });

  const read = jest.mocked(Location.getCurrentPositionAsync).mockReturnValueOnce(new Promise(() => {}));
  phone.replies = { location: 'granted' };
  fireEvent.press(allow);
  await waitFor(() => expect(read).toHaveBeenCalled());
  act(open);
  expect(await screen.findByRole('button', { name: 'NEXT' })).toBeDisabled();
});
