import type * as Phone from './downloads';
import { files } from './files';
import { photoLibrary } from './photoLibrary';
import { recordSent } from './previewBridge';
import { saveInBrowser } from './previewDownload';

export const saveDocument: typeof Phone.saveDocument = async (url, name, type) => {
  saveInBrowser(await files.download(url, files.documentPath(name)), name);
  recordSent('savedDocument', { url, name, type });
};

export const savePicture: typeof Phone.savePicture = async (url, name) =>
  photoLibrary.save(await files.download(url, files.cachePath(name)));
