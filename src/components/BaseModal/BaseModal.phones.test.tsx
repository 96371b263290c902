import { renderUi } from '@test/renderUi';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { BackHandler, Keyboard } from 'react-native';
import { Text } from '../Text/Text';
import { BaseModal } from './BaseModal';
import type { BaseModalProps, SheetHandle } from './types';

async function openSheet(props?: Partial<BaseModalProps>) {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const sheet = createRef<SheetHandle>();
  const onClose = jest.fn();
  // An arrow function returns whatever it ends with.
  const onDismiss = jest.fn(() => false);
  const { navigation } = renderUi(
    <BaseModal innerRef={sheet} headerParams={{ title: 'Sort' }} {...{ onClose, onDismiss }} {...props}>
      <Text>Newest</Text>
    </BaseModal>,
    { routes: ['BagScreen'] },
  );
  expect(screen.queryByText('Newest')).toBeNull();
  listen.mockClear();

  // Closing a closed sheet must not spoil the next opening.
  act(() => sheet.current?.close());
  act(() => sheet.current?.present());
  await screen.findByText('Newest');
  return { sheet, navigation, onClose, onDismiss, backHandlers: listen.mock.calls.length };
}

test('the close icon only asks; a backdrop press closes and tells', async () => {
  const { onClose, onDismiss } = await openSheet();
  // A screen reader meets no part of the sheet as a slider.
  expect(screen.queryByRole('adjustable')).toBeNull();
  fireEvent.press(screen.getByLabelText('Close'));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Newest')).toBeOnTheScreen();

  fireEvent.press(screen.getByLabelText('Dismiss', { includeHiddenElements: true }));
  expect(screen.queryByText('Newest')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(2);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('a sheet takes a keyboard away before it opens, as it would open behind it', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  await openSheet();
  expect(dismiss).toHaveBeenCalled();
});

test('a sheet leaves with its screen, and a late answer opens none over the next', async () => {
  const { sheet, navigation, onDismiss } = await openSheet();
  act(() => navigation.navigate('BagScreen'));
  expect(screen.queryByText('Newest', { includeHiddenElements: true })).toBeNull();
  expect(onDismiss).toHaveBeenCalledTimes(1);

  act(() => sheet.current?.present());
  expect(screen.queryByText('Newest', { includeHiddenElements: true })).toBeNull();
  // Its owner may mount a sheet to open it, and has to know.
  expect(onDismiss).toHaveBeenCalledTimes(2);
});

test('a locked sheet ignores the backdrop and leaves the back button to others', async () => {
  const { onClose, backHandlers } = await openSheet({
    disableBackdropPress: true,
    disableHardwareBackPress: true,
  });
  fireEvent.press(screen.getByLabelText('Dismiss', { includeHiddenElements: true }));
  expect(screen.getByText('Newest')).toBeOnTheScreen();
  expect(onClose).not.toHaveBeenCalled();
  expect(backHandlers).toBe(0);
});

test('an HTML title is cut after its first paragraph', async () => {
  await openSheet({ headerParams: { useHtml: true, title: '<p>Sale</p><p>Today only</p>' } });
  expect(screen.getByText('Sale...')).toBeOnTheScreen();
  expect(screen.queryByText('Today only')).toBeNull();
});
