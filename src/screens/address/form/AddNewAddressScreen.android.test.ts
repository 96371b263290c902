import { mountRoute } from '@test/routes/mount';
import { memberOf } from '@test/routes/samples';
import { startApp } from '@test/sandbox';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, ScrollView } from 'react-native';

test('the form scrolls to its end under the keyboard, but only for its last fields', async () => {
  const scrollToEnd = jest.spyOn(ScrollView.prototype, 'scrollToEnd');
  await mountRoute({ name: 'AddNewAddressScreen' }, await startApp(memberOf('id')), () => undefined);

  fireEvent(screen.getByPlaceholderText('Nama Lengkap'), 'focus');
  await act(async () =>
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500, height: 344 } }),
  );
  expect(scrollToEnd).not.toHaveBeenCalled();

  fireEvent(screen.getByPlaceholderText('Kode Pos'), 'focus');
  expect(scrollToEnd).toHaveBeenCalled();
}, 60_000);
