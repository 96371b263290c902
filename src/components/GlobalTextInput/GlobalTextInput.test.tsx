import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { GlobalTextInput, type GlobalTextInputProps } from './GlobalTextInput';

const REQUIRED = { status: 'invalid', message: 'Data not filled in yet' };

function Field({ onChange, ...props }: GlobalTextInputProps) {
  const [value, setValue] = useState('');
  return (
    <GlobalTextInput
      label="Field"
      withHelper
      value={value}
      errorValidator={value ? { status: '', message: '' } : REQUIRED}
      onChange={(text) => {
        setValue(text);
        onChange?.(text);
      }}
      {...props}
    />
  );
}

const input = () => screen.getByLabelText('Field');

test('a required field complains only once it is left, until it is filled', () => {
  render(<Field />);
  expect(screen.queryByText(REQUIRED.message)).toBeNull();
  fireEvent(input(), 'blur');
  expect(screen.getByText(REQUIRED.message)).toBeOnTheScreen();
  fireEvent.changeText(input(), 'Sari');
  expect(screen.queryByText(REQUIRED.message)).toBeNull();
});

test.each([
  [{ isPhoneNumber: true, maxLength: 4, countryData: { phone_code: '+62' } }, '+62 812-34', '8123', '8123'],
  [{ prefix: 'Rp' }, '50', '50', 'Rp50'],
  [{ suffix: 'ml' }, '50', '50', '50ml'],
])('with %j, typing %p shows %p and passes up %p', (props, typed, shown, passed) => {
  const onChange = jest.fn();
  render(<Field {...props} onChange={onChange} />);
  fireEvent.changeText(input(), typed);
  expect(input()).toHaveDisplayValue(shown);
  expect(onChange).toHaveBeenLastCalledWith(passed);
});

test('a password starts hidden and the toggle shows it', () => {
  render(<Field isPassword />);
  expect(input()).toHaveProp('secureTextEntry', true);
  fireEvent.press(screen.getByLabelText('Show password'));
  expect(input()).toHaveProp('secureTextEntry', false);
});
