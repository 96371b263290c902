import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from './TextInput';

test.each([
  [{}, 'Too short'],
  [{ errorMessage: 'Taken' }, 'Taken'],
  [{ errorMessage: 'valid' }, undefined],
  [{ errorMessage: 'show_username_suggestion' }, undefined],
  [{ errorMessage: 'error_phone_number' }, undefined],
  [{ errorMessage: 'Taken', phoneMode: true }, undefined],
])('with %j the error line reads %p', (props, line) => {
  render(<TextInput value="ab" errorValidator="Too short" {...props} />);
  expect(screen.queryByRole('alert')?.props.children).toBe(line);
});

test('an empty field holds its verdict back until it is left', () => {
  render(<TextInput label="Name" value="" errorValidator="Required" />);
  expect(screen.queryByText('Required')).toBeNull();
  fireEvent(screen.getByLabelText('Name'), 'blur');
  expect(screen.getByText('Required')).toBeOnTheScreen();
});
