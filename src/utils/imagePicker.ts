import { Platform } from 'react-native';
import { imagePicker, type Photo } from '@/platform/imagePicker';
import { permissions } from '@/platform/permissions';
import type { PickedImage } from '@/types/device';

export const IMAGE_PICKER_TYPE = { CAMERA: 'camera', BROWSE: 'browse' } as const;

export type ImagePickerType = (typeof IMAGE_PICKER_TYPE)[keyof typeof IMAGE_PICKER_TYPE];

type OnImage = (image: PickedImage, uri: string) => void;

const MAX_SIDE = 2000;
const MAX_PHOTOS = 6;

const LIBRARY_LOG = { cancelled: 'User cancelled image picker', failed: 'Image picker error: ' };
const CAMERA_LOG = { cancelled: 'User cancelled camera', failed: 'Camera Error: ' };

/** A library photo or a picker's, as the screens and the upload pass it on. */
export const toPickedImage = ({ uri, fileName, type, base64 }: Photo): PickedImage => ({
  name: '',
  filename: fileName,
  filepath: uri,
  filetype: type,
  ...(base64 ? { base64 } : null),
});

async function pick(picking: Promise<Photo[]>, log: typeof LIBRARY_LOG) {
  try {
    const photos = await picking;
    if (photos.length === 0) console.log(log.cancelled);
    return photos.map(toPickedImage);
  } catch (error) {
    console.log(log.failed, error);
    return [];
  }
}

/** Calls back with lists for several photos, but with the record itself for one. */
export async function launchImagePicker(
  callback: (picked: PickedImage | PickedImage[], uris: string | string[]) => void,
) {
  const images = await pick(
    imagePicker.browse({ maxSide: MAX_SIDE, quality: 0.5, limit: MAX_PHOTOS }),
    LIBRARY_LOG,
  );
  const [first] = images;
  const uris = images.map((image) => image.filepath);
  if (images.length > 1) callback(images, uris);
  else if (first) callback(first, first.filepath);
}

export async function launchImagePickerEGift(callback: OnImage) {
  const [image] = await pick(imagePicker.browse({ maxSide: MAX_SIDE, limit: 1 }), LIBRARY_LOG);
  if (image) callback(image, image.filepath);
}

export async function launchImagePickerCropped(callback: OnImage) {
  // The crop frame of iOS is always square, which would cut a tall picture short.
  const crop = Platform.OS === 'android';
  const [image] = await pick(imagePicker.browse({ maxSide: 1000, limit: 1, crop }), LIBRARY_LOG);
  if (image) callback(image, image.filepath);
}

export async function handleCameraLaunch(callback: OnImage) {
  // The picker does not ask by itself; without the permission it fails.
  await permissions.request('CAMERA');
  const [image] = await pick(imagePicker.takePhoto({ maxSide: MAX_SIDE, base64: true }), CAMERA_LOG);
  if (image) callback(image, image.filepath);
}
