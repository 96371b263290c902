import { phone } from '@test/native/phone';
import { SANDBOX_ORIGIN } from '@test/settings';
import { Asset } from 'expo-media-library';
import { Platform } from 'react-native';
import Share from 'react-native-share';
import { saveDocument, savePicture } from './downloads';

const mockDownload = jest.fn();

jest.mock('expo', () => ({ requireNativeModule: () => ({ download: mockDownload }) }));

const url = `${SANDBOX_ORIGIN}/phone`;

test('Android hands downloads to the system; iOS fetches them for the share sheet and the photo library', async () => {
  await saveDocument(url, 'terms.pdf', 'application/pdf');
  await savePicture(url, 'code.png');

  if (Platform.OS === 'android') {
    expect(mockDownload.mock.calls).toEqual([
      [url, 'terms.pdf', 'application/pdf', ''],
      [url, 'code.png', 'image/png', 'Image'],
    ]);
    expect(phone.files.size).toBe(0);
  } else {
    expect(Share.open).toHaveBeenCalledWith({
      url: 'file:///documents/terms.pdf',
      type: 'application/pdf',
      saveToFiles: true,
    });
    expect(Asset.create).toHaveBeenCalledWith('file:///cache/code.png');
  }
});
