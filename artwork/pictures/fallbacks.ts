/*
 * Draws the neutral pictures shown where real content is absent, along with plain backgrounds,
 * ribbons and a small street map. Small helpers fix a look and take only what varies, such as a
 * side or a colour; their results are gathered under asset paths. Parts given to square() use a
 * box of 100 by 100 whatever the final side, while parts given to picture() use its own design
 * units.
 */
import { logotype, monogram } from '@/assets/drawing/brand';
import { bolt, flower, sparkle } from '@/assets/drawing/ornaments';
import { paint } from '@/assets/drawing/palette';
import {
  circle,
  ellipse,
  faded,
  join,
  lettering,
  line,
  moved,
  path,
  place,
  rect,
  type Size,
} from '@/assets/drawing/shapes';
import { parcel } from '@/assets/drawing/shopping';
import { glow, wash } from '../kit/layout';
import { picture, square } from '../kit/picture';

const SOFT = '#F3DDE2';

/**
 * The drawing scales with the side, but the density does not stay the same: 240 is over 200 and
 * ships at 2 pixels per unit (480), while 96 ships at 3 (288).
 */
const blank = (side: number) =>
  square(side, rect(0, 0, 100, 100, '#FBF4F5'), place(monogram(SOFT), 50, 50, 44));
/**
 * The shoulders are an ellipse reaching from 64 to 132, so the lower edge of the square crops
 * them; the head ends at 58, which leaves a gap of 6.
 */
const avatar = square(
  120,
  rect(0, 0, 100, 100, paint.blush),
  circle(50, 40, 18, paint.pink),
  ellipse(50, 98, 36, 34, paint.pink),
);
/**
 * One size goes to both calls so that the wash covers the picture exactly. Sparkles follow the
 * height up to 16 units: a height of 56 gives 14, and 360 gives 16.
 */
const background = (size: Size, top: string, bottom: string) => picture(size, glow(size, top, bottom));

/**
 * Both bands lean 26 units over the full height of 50, so they run parallel. Nothing is drawn left
 * of 242, which keeps the first two thirds plain.
 */
const ribbon = (color: string) =>
  picture(
    [358, 50],
    rect(0, 0, 358, 50, paint.mist, 6),
    faded(0.6, path('M268 0h34l-26 50h-34ZM312 0h10l-26 50h-10Z', color)),
  );

/**
 * Painted from the ground up: green blocks, the blue band, then wide and narrow streets over them.
 * Lines that start or end outside the 360 by 120 area hide their ends beyond the edge.
 */
const streets = join(
  rect(0, 0, 360, 120, '#F4F0EC'),
  rect(22, 12, 74, 40, paint.mint, 6),
  rect(244, 76, 56, 44, paint.mint, 6),
  line('M300-10q-6 50 70 70', '#CFE6F7', 16),
  line('M0 66 360 58M112 0l14 120M226 0l6 120', paint.white, 9),
  line('M0 100l120-4M118 26l190-4M52 66l4 54M172 0l6 120M312 60l4 60', paint.white, 4),
);

export const fallbackPictures = {
  'images/static-ex/product.png': blank(240),
  'images/static-ex/expert-banner.png': blank(96),
  'images/static-ex/default-combination-placeholder.png': blank(64),
  'images/common/default-avatar.png': { ...avatar, hosted: true },
  'images/common/noImageForProfile.png': picture(
    [90, 160],
    rect(0, 0, 90, 160, paint.blush),
    circle(45, 70, 20, paint.pink),
    ellipse(45, 160, 44, 62, paint.pink),
  ),
  'images/common/default_feautured_brand_logo.png': picture(
    [100, 50],
    rect(0, 0, 100, 50, '#FBF4F5'),
    moved(22, 18, 0.56, logotype(SOFT)),
  ),
  'images/common/bg-header-brand-detail.png': background([390, 56], paint.pink, paint.petal),
  'images/common/get-member-image-background.png': background([390, 360], paint.blush, paint.mist),
  'images/common/notification-square-receive.png': picture(
    [340, 110],
    rect(0, 0, 340, 110, paint.mist, 10),
    faded(0.35, place(parcel, 298, 70, 66)),
  ),
  'images/static-ex/bg-bottom-banner.png': picture(
    [358, 40],
    wash([358, 40], paint.red, paint.berry),
    faded(0.12, circle(300, 44, 36, paint.white), circle(350, 0, 26, paint.white)),
  ),
  'images/static-ex/bg-complete-bp-pink.png': square(
    96,
    faded(0.6, circle(84, 12, 52, paint.petal)),
    place(flower(paint.blush), 72, 28, 32),
  ),
  'images/static-ex/bg-header.png': background([390, 120], paint.petal, paint.blush),
  'images/static-ex/bg-walkthrough.png': picture(
    [150, 100],
    faded(0.5, circle(75, 50, 50, paint.petal)),
    place(sparkle(paint.pink), 10, 22, 16),
    place(sparkle(paint.gold), 139, 76, 20),
  ),
  'images/static-ex/default-flash-sale-banner-theme.png': {
    ...background([390, 844], paint.red, paint.pink),
    density: 1,
  },
  'images/static-ex/default-flash-sale-image-title.png': picture(
    [152, 32],
    place(bolt(paint.gold), 12, 16, 28),
    lettering('FLASH SALE', 88, 16, 21, paint.white),
  ),
  'images/static-ex/default-ribbon.png': picture(
    [358, 27],
    glow([358, 27], paint.petal, paint.blush),
    moved(155, 7.7, 0.48, logotype(paint.berry)),
  ),
  'images/static-ex/ribbon-bg-img.png': ribbon(paint.petal),
  'images/static-ex/ribbon-bg-img-2.png': ribbon(paint.blush),
  'images/maps/mock_map.png': picture([360, 120], streets),
};
