import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';

export interface PixelSize {
  width: number;
  height: number;
}

export interface PixelRect extends PixelSize {
  x: number;
  y: number;
}

export interface EditedImage extends PixelSize {
  uri: string;
  path: string;
  name: string;
  type: string;
  base64?: string;
}

interface Saving {
  /** From 0 to 1. */
  quality?: number;
  png?: boolean;
  base64?: boolean;
}

const DEFAULT_QUALITY = 0.9;

type Editor = ReturnType<typeof ImageManipulator.manipulate>;

// A decoded photo holds tens of megabytes, too much to leave to the garbage collector.
async function withImage<Result>(uri: string, use: (image: ImageRef, editor: Editor) => Promise<Result>) {
  const editor = ImageManipulator.manipulate(uri);
  let image: ImageRef | undefined;
  try {
    image = await editor.renderAsync();
    return await use(image, editor);
  } finally {
    image?.release();
    editor.release();
  }
}

async function save(
  editor: Editor,
  { quality = DEFAULT_QUALITY, png, base64 }: Saving,
): Promise<EditedImage> {
  const format = png ? SaveFormat.PNG : SaveFormat.JPEG;
  const image = await editor.renderAsync();
  const file = await image.saveAsync({ format, compress: quality, base64 }).finally(() => image.release());
  const lastSegment = file.uri.slice(file.uri.lastIndexOf('/') + 1);
  const name = lastSegment.includes('.') ? lastSegment : `${Date.now()}.${format}`;
  return { ...file, path: file.uri, name, type: `image/${format}` };
}

/** Gesture arithmetic yields fractions and can overshoot an edge; the editor refuses both. */
export function insideOf(size: PixelSize, rect: PixelRect): PixelRect {
  const clamp = (value: number, least: number, most: number) =>
    Math.min(Math.max(Math.round(value), least), most);
  const width = clamp(rect.width, 1, size.width);
  const height = clamp(rect.height, 1, size.height);
  return {
    x: clamp(rect.x, 0, size.width - width),
    y: clamp(rect.y, 0, size.height - height),
    width,
    height,
  };
}

/** In upright pixels, the ones `cropImage` counts in. Photo-library addresses work too. */
export const imageSize = (uri: string) =>
  withImage<PixelSize>(uri, async ({ width, height }) => ({ width, height }));

/** Copies a rectangle, given in source pixels, into a new file. */
export const cropImage = (uri: string, rect: PixelRect, saving: Saving = {}) =>
  withImage(uri, (image, editor) => {
    const { x, y, width, height } = insideOf(image, rect);
    return save(editor.crop({ originX: x, originY: y, width, height }), saving);
  });

/** Copies a picture into a new file, scaled down where a side is longer than `maxSide`. */
export const copyImage = (uri: string, maxSide = Number.POSITIVE_INFINITY, saving: Saving = {}) =>
  withImage(uri, ({ width, height }, editor) => {
    const scale = maxSide / Math.max(width, height);
    if (scale < 1)
      editor.resize({ width: Math.round(width * scale) || 1, height: Math.round(height * scale) || 1 });
    return save(editor, saving);
  });
