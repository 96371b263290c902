import { posix } from 'node:path';
import type { Picture } from './kit/picture';
import { appPictures } from './pictures/app';
import { fallbackPictures } from './pictures/fallbacks';
import { loyaltyPictures } from './pictures/loyalty';
import { markPictures } from './pictures/marks';
import { paymentPictures } from './pictures/payment';
import { scenePictures } from './pictures/scenes';
import { sharingPictures } from './pictures/sharing';
import { welcomePictures } from './pictures/welcome';

/** Every picture, by its path under src/assets. */
export const PICTURES: Record<string, Picture> = {
  ...appPictures,
  ...fallbackPictures,
  ...loyaltyPictures,
  ...markPictures,
  ...paymentPictures,
  ...scenePictures,
  ...sharingPictures,
  ...welcomePictures,
};

/** What the image host serves from its "defaults" folder, by file name. */
export const HOSTED_PICTURES = new Map(
  Object.entries(PICTURES)
    .filter(([, picture]) => picture.hosted)
    .map(([file, picture]) => [posix.basename(file), { ...picture, density: 3 }]),
);
