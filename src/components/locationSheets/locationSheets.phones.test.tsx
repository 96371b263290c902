import { phone } from '@test/native/phone';
import { renderUi } from '@test/renderUi';
import { startApp } from '@test/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as Location from 'expo-location';
import { createRef } from 'react';
import { Linking } from 'react-native';
import type { SheetHandle } from '../BaseModal/types';
import { EnableLocationModal } from './EnableLocationModal';
import { LocationAlertModal } from './LocationAlertModal';

async function openScanTab(isServiceOff = { current: false }) {
  const store = await startApp();
  renderUi(<EnableLocationModal isServiceOff={isServiceOff} />, { store });
  return store.availableStoreList;
}

test('one grant is enough to find the nearest store without a sheet', async () => {
  phone.permissions = { location: 'granted', locationAlways: 'denied' };
  const stores = await openScanTab();
  await waitFor(() => expect(stores.currentStore).not.toBeNull());
  expect(stores.isLocationPopupVisible).toBe(false);
});

test('a refusal opens the sheet, whose button asks again', async () => {
  phone.permissions = { location: 'denied', locationAlways: 'denied' };
  const stores = await openScanTab();
  const allow = await screen.findByRole('button', { name: 'Allow location' });
  expect(stores.isLocationPopupVisible).toBe(true);

  phone.replies = { location: 'granted' };
  fireEvent.press(allow);
  await waitFor(() => expect(stores.currentStore).not.toBeNull());
  expect(stores.isLocationPopupVisible).toBe(false);
});

test('with the service off the sheet says so once, and a tap outside frees the scanner', async () => {
  phone.position = null;
  const isServiceOff = { current: false };
  const stores = await openScanTab(isServiceOff);
  await screen.findByText('Enable your location service');
  fireEvent.press(screen.getByLabelText('Dismiss', { includeHiddenElements: true }));
  expect(stores.isLocationPopupVisible).toBe(false);

  screen.unmount();
  const read = jest.spyOn(Location, 'hasServicesEnabledAsync');
  await openScanTab(isServiceOff);
  await waitFor(() => expect(read).toHaveBeenCalled());
  await act(async () => {});
  expect(screen.queryByText('Enable your location service')).toBeNull();
});

test.each([
  ['denied', 'PinPointScreen'],
  ['blocked', 'UnderTest'],
] as const)('at checkout a %s permission ends on %s', async (status, name) => {
  jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  phone.permissions = { location: status, locationAlways: status };
  const sheet = createRef<SheetHandle>();
  const { currentRoute } = renderUi(
    <LocationAlertModal innerRef={sheet} close={jest.fn()} addressId="home" />,
    {
      routes: ['PinPointScreen'],
    },
  );
  act(() => sheet.current?.present());
  const allow = await screen.findByRole('button', { name: 'Allow location' });
  await act(async () => fireEvent.press(allow));
  expect(currentRoute()?.name).toBe(name);
});
