import { phone } from '@test/native/phone';
import { launchCameraAsync } from 'expo-image-picker';
import { getImageData } from './imageData';
import { handleCameraLaunch, launchImagePicker } from './imagePicker';

const photo = (name: string | number, width = 800, height = 600) => ({
  uri: `file:///picked/${name}.jpg`,
  fileName: `${name}.jpg`,
  mimeType: 'image/jpeg',
  width,
  height,
});

test('one photo comes as a record, and several as a list of at most six', async () => {
  const callback = jest.fn();
  phone.chosenPhotos = [photo('a')];
  await launchImagePicker(callback);
  const { uri } = photo('a');
  expect(callback).toHaveBeenLastCalledWith(
    { name: '', filename: 'a.jpg', filepath: uri, filetype: 'image/jpeg' },
    uri,
  );

  phone.chosenPhotos = [1, 2, 3, 4, 5, 6, 7].map((name) => photo(name));
  await launchImagePicker(callback);
  expect(callback.mock.lastCall[1]).toEqual(phone.chosenPhotos.slice(0, 6).map((chosen) => chosen.uri));
});

test('a large photo is scaled to fit 2000 pixels', async () => {
  const callback = jest.fn();
  phone.chosenPhotos = [photo('tall', 3000, 4000)];
  await handleCameraLaunch(callback);
  expect(String(phone.files.get(callback.mock.lastCall[1]))).toBe('1500x2000');
});

test('a cancelled or failed picker calls nothing back', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  const callback = jest.fn();
  jest.mocked(launchCameraAsync).mockRejectedValueOnce(new Error('No camera'));
  await launchImagePicker(callback);
  await handleCameraLaunch(callback);

  expect(callback).not.toHaveBeenCalled();
  expect(log.mock.calls.map(([line]) => line)).toEqual(['User cancelled image picker', 'Camera Error: ']);
});

test.each([
  ['/a.b/c.JPG', 'jpg'],
  ['/c.JPEG', 'jpeg'],
  ['/c.PNG', 'png'],
  ['/c.heic', null],
  ['/photo', null],
  ['/c.', null],
])('%s is named for upload as %s', (filepath, extension) => {
  const filename = expect.stringMatching(new RegExp(`^\\d{1,11}-\\d{13}\\.${extension}$`));
  expect(getImageData({ name: '', filepath })).toEqual(
    extension ? { name: '', filepath, filename, filetype: `image/${extension}` } : false,
  );
});
