import * as ImagePicker from 'expo-image-picker';
import { copyImage } from './imageEditor';

export interface Photo {
  uri: string;
  fileName: string;
  type: string;
  base64?: string;
}

export interface PhotoSettings {
  /** A larger photo is scaled down to fit a square of this side. */
  maxSide: number;
  quality?: number;
  base64?: boolean;
}

async function toPhoto(asset: ImagePicker.ImagePickerAsset, settings: PhotoSettings): Promise<Photo> {
  const { uri, fileName, mimeType: type = 'image/jpeg', width, height } = asset;
  const name = fileName ?? uri.slice(uri.lastIndexOf('/') + 1);
  if (Math.max(width, height) <= settings.maxSide) {
    return { uri, fileName: name, type, base64: asset.base64 ?? undefined };
  }

  const copy = await copyImage(uri, settings.maxSide, { ...settings, png: type === 'image/png' });
  const copyName = copy.type === type ? name : name.replace(/(\.\w+)?$/, '.jpg');
  return { uri: copy.uri, fileName: copyName, type: copy.type, base64: copy.base64 };
}

async function toPhotos(assets: ImagePicker.ImagePickerAsset[], settings: PhotoSettings) {
  const photos: Photo[] = [];
  // One at a time: six decoded photos at once can exhaust a small phone's memory.
  for (const asset of assets) photos.push(await toPhoto(asset, settings));
  return photos;
}

/** Each gives no photos when the user cancels. A browser opens its file chooser for both. */
export const imagePicker = {
  async browse({ limit, crop, ...settings }: PhotoSettings & { limit: number; crop?: boolean }) {
    const { assets } = await ImagePicker.launchImageLibraryAsync({
      mediaTypes: ['images'],
      quality: settings.quality,
      base64: settings.base64,
      allowsEditing: crop,
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      orderedSelection: true,
      // JPEG in place of HEIC, which the web sites cannot show.
      preferredAssetRepresentationMode: ImagePicker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
    });
    // The pickers of older Android versions and of browsers ignore the limit.
    return toPhotos(assets?.slice(0, limit) ?? [], settings);
  },

  async takePhoto(settings: PhotoSettings) {
    const { quality, base64 } = settings;
    const { assets } = await ImagePicker.launchCameraAsync({ mediaTypes: ['images'], quality, base64 });
    return toPhotos(assets ?? [], settings);
  },
};
