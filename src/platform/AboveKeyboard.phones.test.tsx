import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform, StyleSheet, Text } from 'react-native';
import { KeyboardSafeView } from '@/components';
import { AboveKeyboard } from './AboveKeyboard';

const layout = { x: 0, y: 0, width: 390, height: 800 };

test('the keyboard takes its room once: from the whole app on Android, from the page on iOS', async () => {
  render(
    <AboveKeyboard>
      <KeyboardSafeView>
        <Text>Send</Text>
      </KeyboardSafeView>
    </AboveKeyboard>,
  );
  const boxes = screen.root.findAll(({ type, props }) => typeof type === 'string' && 'onLayout' in props);
  for (const box of boxes) fireEvent(box, 'layout', { nativeEvent: { layout }, persist: () => undefined });
  const event = Platform.OS === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow';
  await act(async () => DeviceEventEmitter.emit(event, { endCoordinates: { screenY: 500, height: 300 } }));

  const room = boxes.map(({ props }) => StyleSheet.flatten(props.style).paddingBottom ?? 0);
  expect(room).toEqual(Platform.OS === 'ios' ? [0, 300] : [300, 0, 0]);
});
