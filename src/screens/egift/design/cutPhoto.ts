import { files } from '@/platform/files';
import { cropImage, type PixelRect } from '@/platform/imageEditor';

const LOW_STORAGE_BYTES = 5 * 1024 * 1024;

const checkFreeStorage = () =>
  files.freeStorage().catch((error) => {
    console.log('Error checking free storage:', String(error));
    return Number.POSITIVE_INFINITY;
  });

/** The address of the cut, which is compressed harder on a nearly full phone. */
export async function cutPhoto(uri: string, rect: PixelRect) {
  const quality = (await checkFreeStorage()) < LOW_STORAGE_BYTES ? 0.3 : 0.9;
  return (await cropImage(uri, rect, { quality })).uri;
}
