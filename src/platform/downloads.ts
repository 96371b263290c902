import { Directory } from 'expo-file-system';
import { Platform } from 'react-native';
import { files } from './files';
import { share } from './share';

/** Fetches a document and lets the user choose where the phone keeps it. Only a failed transfer fails. */
export async function saveDocument(url: string, name: string, type: string) {
  const path = await files.download(url, files.documentPath(name));
  if (Platform.OS !== 'android') {
    await share.openSheet({ url: path, type, saveToFiles: true }).catch(() => undefined);
    return;
  }
  const folder = await Directory.pickDirectoryAsync().catch(() => null);
  folder?.createFile(name, type).write(await files.readBytes(path));
}
