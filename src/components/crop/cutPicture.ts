import { copyImage, cropImage, type PixelRect } from '@/platform/imageEditor';
import { toPickedImage } from '@/utils/imagePicker';

/** A cut that is ready for upload, scaled down where a side is longer than `maxSide`. */
export async function cutPicture(source: string, rect: PixelRect, maxSide?: number) {
  const cut = await cropImage(source, rect);
  const { uri, name, type } = maxSide ? await copyImage(cut.uri, maxSide) : cut;
  return toPickedImage({ uri, fileName: name, type });
}
