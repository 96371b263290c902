/*
 * Follows only the width and height of a picture through an edit: manipulate starts from the
 * matching chosen photo or from 1200 by 900, resize and crop replace the size, and saving writes
 * it as text into phone.files.
 */
import { phone } from './phone';

export const SaveFormat = { JPEG: 'jpeg', PNG: 'png' };

/** A saved picture is a file whose text is its size, such as "2000x1500". */
function manipulate(uri: string) {
  const chosen = phone.chosenPhotos.find((photo) => photo.uri === uri);
  let size = { width: chosen?.width ?? 1200, height: chosen?.height ?? 900 };

  async function saveAsync({ format }: { format: string }) {
    // The count of files held goes into the name: with two files, a JPEG becomes edited-2.jpeg,
    // and the next save edited-3.jpeg.
    const saved = `file:///cache/edited-${phone.files.size}.${format}`;
    phone.files.set(saved, Buffer.from(`${size.width}x${size.height}`));
    return { uri: saved, ...size };
  }

  function resize({ width, height }: typeof size) {
    // Crop shares this function, so its origin is ignored.
    size = { width, height };
    return editor;
  }

  const release = () => undefined;
  const editor: object = {
    resize,
    crop: resize,
    release,
    renderAsync: async () => ({ ...size, saveAsync, release }),
  };
  return editor;
}

export const ImageManipulator = { manipulate };
