import { phone } from '@test/native/phone';
import Toast from 'react-native-toast-message';
import { copyToClipboard } from './clipboard';

test('an amount is copied as its decimal text and confirmed for five seconds', () => {
  const show = jest.spyOn(Toast, 'show');
  copyToClipboard(1500000);

  expect(phone.clipboard).toBe('1500000');
  expect(show).toHaveBeenCalledWith(
    expect.objectContaining({ type: 'successWithClose', text1: 'copied', visibilityTime: 5000 }),
  );
});
