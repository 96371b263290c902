import type { PickedImage } from '@/types/device';

const EXTENSIONS = ['jpeg', 'jpg', 'png'];

/** Gives a picture a fresh name and the type of its extension; false for any but JPEG and PNG. */
export function getImageData({
  name,
  filepath,
}: Pick<PickedImage, 'name' | 'filepath'>): PickedImage | false {
  const extension = filepath.slice(filepath.lastIndexOf('.') + 1).toLowerCase();
  if (!EXTENSIONS.includes(extension)) return false;

  const baseName = `${Math.floor(Math.random() * 1e11)}-${Date.now()}`;
  return { name, filepath, filename: `${baseName}.${extension}`, filetype: `image/${extension}` };
}
