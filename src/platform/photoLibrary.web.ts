import { files } from './files';
import type { LibraryPhoto, photoLibrary as PhoneLibrary } from './photoLibrary';
import { recordSent } from './previewBridge';
import { saveInBrowser } from './previewDownload';
import { previewAllows, previewPrompt } from './previewPermissions';

const SWATCH_HUES = [350, 15, 330, 30, 300, 0, 20, 340];

let swatches: Promise<LibraryPhoto[]> | undefined;

/** A browser has no library, so the preview paints one: colour swatches on skin. */
async function paintSwatch(hue: number, index: number): Promise<LibraryPhoto> {
  const canvas = new OffscreenCanvas(900, 1200);
  const pen = canvas.getContext('2d');
  if (pen) {
    pen.fillStyle = `hsl(26 55% ${82 - index * 4}%)`;
    pen.fillRect(0, 0, canvas.width, canvas.height);
    for (const stroke of [0, 1, 2, 3]) {
      pen.fillStyle = `hsl(${hue + stroke * 6} 62% ${62 - stroke * 8}%)`;
      pen.beginPath();
      pen.ellipse(450, 300 + stroke * 200, 300, 60, -0.25, 0, 2 * Math.PI);
      pen.fill();
    }
  }
  const blob = await canvas.convertToBlob({ type: 'image/jpeg' });
  return { uri: URL.createObjectURL(blob), filename: `IMG_000${index + 1}.jpg`, type: blob.type };
}

export const photoLibrary: typeof PhoneLibrary = {
  async recentPhotos() {
    swatches ??= Promise.all(SWATCH_HUES.map(paintSwatch));
    return previewAllows('photos') ? swatches : [];
  },

  async save(uri) {
    previewPrompt('photos');
    if (!previewAllows('photos')) throw new Error('Saving photos is not allowed');
    recordSent('savedPhoto', uri);
    saveInBrowser(files.addressOf(uri), 'kivo');
  },

  saveToDocumentsFolder: async (uri) => uri,
};
