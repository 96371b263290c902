import { fireEvent, render, screen } from '@testing-library/react-native';
import { PickerField } from './PickerField';

test('is one button with its label and value, not a text field', () => {
  const open = jest.fn();
  render(<PickerField label="Date of birth" value="1 May 2000" onPress={open} />);
  expect(screen.queryByDisplayValue('1 May 2000')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Date of birth, 1 May 2000' }));
  expect(open).toHaveBeenCalledTimes(1);
});
