import { logotype, monogram } from '@/assets/drawing/brand';
import { sparkle } from '@/assets/drawing/ornaments';
import { paint } from '@/assets/drawing/palette';
import { join, type Markup, moved, place, rect } from '@/assets/drawing/shapes';
import { wash } from '../kit/layout';
import { type Picture, square } from '../kit/picture';

const mark = join(monogram(paint.white, paint.petal), place(sparkle(paint.gold), 86, 50, 15));

const full = (side: number, ...parts: Markup[]): Picture => ({ ...square(side, ...parts), density: 1 });

export const appPictures = {
  'images/app/icon.png': full(1024, wash([100, 100], paint.rose, paint.red), place(mark, 48, 50, 76)),
  // Android may mask away everything outside the middle two thirds.
  'images/app/adaptive-icon.png': full(
    1024,
    wash([100, 100], paint.rose, paint.red),
    place(mark, 49, 50, 52),
  ),
  // Android draws only the outline of this one, in the status bar.
  'images/app/notification-icon.png': full(96, place(monogram(paint.white), 50, 50, 120)),
  'images/app/splash.png': full(
    1024,
    rect(28, 16, 44, 44, paint.red, 12),
    place(mark, 49, 38, 35),
    moved(27, 68, 0.46, logotype(paint.red)),
  ),
};
