import { files } from '@/platform/files';
import { cropImage, type PixelRect } from '@/platform/imageEditor';
import type { PickedImage } from '@/types/device';

const LOW_STORAGE_BYTES = 5 * 1024 * 1024;

const checkFreeStorage = () =>
  files.freeStorage().catch((error) => {
    console.log('Error checking free storage:', String(error));
    return Number.POSITIVE_INFINITY;
  });

// A JPEG would turn the see-through parts of these black.
const MAY_BE_TRANSPARENT = /^image\/(png|webp|gif)$/;

/** The address of the cut. A JPEG is compressed harder on a nearly full phone. */
export async function cutPhoto({ filepath, filetype }: PickedImage, rect: PixelRect) {
  const quality = (await checkFreeStorage()) < LOW_STORAGE_BYTES ? 0.3 : 0.9;
  return (await cropImage(filepath, rect, { quality, png: MAY_BE_TRANSPARENT.test(filetype) })).uri;
}
