import { requireNativeModule } from 'expo';
import { Platform } from 'react-native';
import { device } from './device';
import { files } from './files';
import { permissions } from './permissions';
import { photoLibrary } from './photoLibrary';
import { share } from './share';

/** `modules/download-manager`: saves into the public download folder, under a notification. Android only. */
interface DownloadManager {
  download(url: string, name: string, type: string, description: string): Promise<void>;
}

// From Android 10 on, the download folder needs no permission.
const SCOPED_STORAGE_LEVEL = 29;

async function downloadBySystem(url: string, name: string, type: string, description = '') {
  if ((device.apiLevel ?? 0) < SCOPED_STORAGE_LEVEL) await permissions.request('WRITE_EXTERNAL_STORAGE');
  await requireNativeModule<DownloadManager>('DownloadManager').download(url, name, type, description);
}

/** Android keeps it among the downloads; iOS lets the user choose a place. Only a failed transfer fails. */
export async function saveDocument(url: string, name: string, type: string) {
  if (Platform.OS === 'android') return downloadBySystem(url, name, type);
  const path = await files.download(url, files.documentPath(name));
  await share.openSheet({ url: path, type, saveToFiles: true }).catch(() => undefined);
}

/** Android keeps the PNG among the downloads, iOS in the photo library. */
export async function savePicture(url: string, name: string) {
  if (Platform.OS === 'android') return downloadBySystem(url, name, 'image/png', 'Image');
  await photoLibrary.save(await files.download(url, files.cachePath(name)));
}
