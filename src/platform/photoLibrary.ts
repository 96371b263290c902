import { Asset, AssetField, MediaType, Query } from 'expo-media-library';
import { Platform } from 'react-native';
import { files } from './files';
import { copyImage } from './imageEditor';
import { permissions } from './permissions';

export interface LibraryPhoto {
  uri: string;
  filename: string;
  type: string;
}

const PAGE_SIZE = 100;

function typeOf(filename: string) {
  const extension = /\.(png|webp|gif|heic|heif)$/i.exec(filename)?.[1];
  return `image/${extension?.toLowerCase() ?? 'jpeg'}`;
}

export const photoLibrary = {
  /** The newest photos; none without the permission. */
  async recentPhotos(): Promise<LibraryPhoto[]> {
    try {
      const assets = await new Query()
        .eq(AssetField.MEDIA_TYPE, MediaType.IMAGE)
        .orderBy({ key: AssetField.CREATION_TIME, ascending: false })
        .limit(PAGE_SIZE)
        .exeForMetadata();

      return await Promise.all(
        assets.map(async ({ id, filename }) => {
          // Asking iOS for the file would fetch the photo from iCloud; its "ph://" id shows it as well.
          const uri = Platform.OS === 'ios' ? id : await new Asset(id).getUri();
          const name = filename ?? uri.slice(uri.lastIndexOf('/') + 1);
          return { uri, filename: name, type: typeOf(name) };
        }),
      );
    } catch {
      return [];
    }
  },

  /** Fails when the user does not allow it. */
  async save(uri: string) {
    await permissions.request('WRITE_EXTERNAL_STORAGE');
    await Asset.create(files.addressOf(uri));
  },

  /** Gives the path of a JPEG copy of a "ph://" asset, whatever its own format. */
  async saveToDocumentsFolder(uri: string) {
    const copy = await copyImage(uri);
    return files.move(copy.uri, files.documentPath(copy.name));
  },
};
