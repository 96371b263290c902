import { captureView } from '@/platform/viewCapture';
import { imageSingleShare } from '@/utils/share';

/** The address of a picture of the view; undefined, with a line in the log, when there is none. */
export const tryCapture = (...target: Parameters<typeof captureView>) =>
  captureView(...target).catch((error) => void console.log('Oops, snapshot failed', String(error)));

/** Opens an Instagram story with the picture as its sticker, on a background from `top` to `bottom`. */
export const shareStorySticker = (picture: string, top: string, bottom = top) =>
  imageSingleShare(
    {
      title: 'Share via',
      type: 'image/*',
      stickerImage: picture,
      backgroundTopColor: top,
      backgroundBottomColor: bottom,
    },
    'instagram',
  );
