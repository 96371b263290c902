import { renderUi } from '@test/renderUi';
import { fireEvent, screen } from '@testing-library/react-native';
import { noteTap } from '@/utils/doubleTap';
import { ConfirmDialog } from './ConfirmDialog';

test('the double tap that opens it does not answer it', () => {
  const onAction = jest.fn();
  renderUi(
    <ConfirmDialog actionLabel="Delete" dismissLabel="Cancel" onAction={onAction} onDismiss={jest.fn()} />,
  );
  for (const timestamp of [1000, 1150]) noteTap({ pageX: 200, pageY: 450, timestamp });
  fireEvent.press(screen.getByText('Delete'));
  expect(onAction).not.toHaveBeenCalled();
  noteTap({ pageX: 200, pageY: 450, timestamp: 2000 });
  fireEvent.press(screen.getByText('Delete'));
  expect(onAction).toHaveBeenCalledTimes(1);
});
