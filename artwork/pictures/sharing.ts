/*
 * Draws the artwork for sharing: story templates with their product frames, invitation cards that
 * leave room for a QR code, and dark veils for gift cards. The invitations share one layout and
 * differ in headline and in the left-hand member. The app adds content over these pictures, so the
 * free areas are part of the design: the invitation's white panel spans 103 to 255, and the
 * members beside it end at 86 and begin at 272.
 */
import { logotype } from '@/assets/drawing/brand';
import { members } from '@/assets/drawing/community';
import { flower, sparkle } from '@/assets/drawing/ornaments';
import { paint } from '@/assets/drawing/palette';
import {
  circle,
  ellipse,
  faded,
  type Markup,
  moved,
  outlined,
  path,
  place,
  rect,
  repeat,
  type Size,
} from '@/assets/drawing/shapes';
import { coin, gift } from '@/assets/drawing/shopping';
import { lines, SERIF, sparkles, wash } from '../kit/layout';
import { type Picture, picture, square } from '../kit/picture';

/**
 * Used as both frame and ground of the templates; at density 4 it gives 720 by 1208 pixels.
 */
const STORY: Size = [180, 302];
/**
 * Overrides the density that picture() derives from the longest side. Without it the full template
 * would get 2 and its header 3; now both have 4 and the same width of 720 pixels.
 */
const sharp = (source: Picture): Picture => ({ ...source, density: 4 });

/** The lower middle stays free for the QR code that the app lays over it. */
const invitation = (headline: string[], member: Markup) =>
  picture(
    [358, 358],
    rect(0, 0, 358, 358, paint.red),
    ellipse(179, 380, 260, 170, paint.rose),
    sparkles([358, 200], 16, paint.petal),
    moved(139, 26, 0.8, logotype(paint.white)),
    lines(headline, 179, 94, 27, paint.white, SERIF),
    rect(103, 190, 152, 152, paint.white, 14),
    place(member, 52, 236, 68),
    place(members.longHair, 306, 236, 68),
    place(gift, 54, 312, 52, -10),
    place(coin(), 304, 312, 40),
  );

/** Darkens a gift card towards its foot, so that the white message is legible on any photo. */
const veil = (opacity: number) =>
  picture([360, 240], faded(opacity, wash([360, 240], '#00000000', '#000000')));

/**
 * The header's curve has its control point at 132 but dips only to 0.5 * 78 + 0.5 * 132 = 105,
 * just inside the height of 106. The stripes are 11 wide and 22.5 apart; counted from 0, the
 * eighth ends at 174.5, which leaves nearly equal margins of 6 and 5.5.
 */
export const sharingPictures = {
  'images/instagramShare/glow.png': square(
    56,
    faded(0.2, circle(50, 50, 30, paint.white)),
    sparkle(paint.white),
  ),
  'images/instagramShare/star-pink.png': square(20, sparkle(paint.pink)),
  'images/instagramShare/star-yellow.png': square(20, sparkle(paint.gold)),
  'images/instagramShare/instagram-share-template-A.png': sharp(
    picture(
      STORY,
      rect(0, 0, ...STORY, paint.cream),
      faded(0.7, circle(0, 110, 54, paint.peach), circle(180, 240, 70, paint.petal)),
      place(flower(paint.pink), 16, 284, 22),
      place(flower(paint.white), 168, 66, 16),
      sparkles(STORY, 9, paint.gold),
    ),
  ),
  'images/instagramShare/instagram-share-template-B.png': sharp(
    picture(
      STORY,
      rect(0, 0, ...STORY, paint.blush),
      repeat(8, (index) => rect(6 + index * 22.5, 0, 11, 302, paint.mist)),
    ),
  ),
  'images/instagramShare/instagram-template-B-header.png': sharp(
    picture([180, 106], path('M0 0h180v78Q90 132 0 78Z', paint.berry), sparkles([180, 80], 8, paint.petal)),
  ),
  'images/instagramShare/template-A-product-background.png': picture(
    [100, 120],
    outlined(rect(1, 1, 98, 118, paint.white, 3), paint.peach, 1.5),
  ),
  'images/instagramShare/template-product-background.png': picture(
    [100, 120],
    outlined(rect(1, 1, 98, 118, paint.white, 10), paint.petal, 1.5),
  ),
  'images/common/get-member-qr-background.png': invitation(
    ['Yuk, gabung dan', 'cantik bareng aku!'],
    members.hijab,
  ),
  'images/common/get-member-qr-background-vn.png': invitation(
    ['Tham gia và cùng', 'mình tỏa sáng nhé!'],
    members.auburn,
  ),
  'images/common/shadow-box.png': veil(0.08),
  'images/common/shadow-box-for-text.png': veil(0.45),
};
