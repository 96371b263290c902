import { imageUploadService } from '@/services/imageUploadService';
import type { PickedImage } from '@/types/device';

/** Throws when the picture was not stored, which fails the operation that needs its address. */
export async function uploadPicture(image: PickedImage) {
  const address = await imageUploadService.uploadImage(image);
  if (!address) throw new Error('The picture was not uploaded');
  return address;
}
