import { phone } from '@test/native/phone';
import { waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { downloadImage } from './courierPickup';

const mockDownload = jest.fn();

jest.mock('expo', () => ({
  ...jest.requireActual('expo'),
  requireNativeModule: () => ({ download: mockDownload }),
}));

const CODE = 'https://pictures.example/code.png';

test('a refused storage permission downloads nothing, and is explained before it is asked for again', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  phone.permissions.photos = 'denied';

  await downloadImage(CODE);
  expect(alert.mock.calls).toEqual([['', 'Storage Permission Not Granted', undefined]]);
  expect(mockDownload).not.toHaveBeenCalled();

  phone.replies.photos = 'granted';
  const second = downloadImage(CODE);
  await waitFor(() => expect(alert.mock.lastCall?.[0]).toBe('Storage Permission Required'));
  expect(phone.prompts).toHaveLength(1);

  alert.mock.lastCall?.[2]?.[0]?.onPress?.();
  await second;
  expect(mockDownload).toHaveBeenCalledWith(
    CODE,
    expect.stringMatching(/^image_\d+\.png$/),
    'image/png',
    'Image',
  );
});
