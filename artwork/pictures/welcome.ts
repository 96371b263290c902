/*
 * Draws the walkthrough slides of two markets in two sizes and exports them as one object, keyed
 * by file path. The subjects are drawn once for a fixed box, which slidesOf scales and moves onto
 * the stage of each form, over a background with sparkles. A subject's place in its list is both
 * the number in its file name and the key of its headline, so a new order renames files and moves
 * headlines to other drawings.
 */
import { logotype } from '@/assets/drawing/brand';
import { members } from '@/assets/drawing/community';
import { lipstick, serum } from '@/assets/drawing/cosmetics';
import { disc, heart, sparkle, sticker, tick } from '@/assets/drawing/ornaments';
import { paint } from '@/assets/drawing/palette';
import {
  circle,
  ellipse,
  faded,
  join,
  lettering,
  type Markup,
  moved,
  place,
  rect,
} from '@/assets/drawing/shapes';
import { coin, fullBag, gift, scooter, shopFront, ticket } from '@/assets/drawing/shopping';
import { lines, reviewCard, SERIF, shelf } from '../kit/layout';
import { hosted, type Picture } from '../kit/picture';

type Market = { member: Markup; currency: string; invitation: string[] };

/**
 * The satisfies check keeps the literal keys, so slidesOf accepts just these countries. A further
 * market also needs a logoY in both forms and a slidesOf call in welcomePictures.
 */
const MARKETS = {
  ID: { member: members.hijab, currency: 'Rp', invitation: ['Yuk, temukan', 'cantikmu!'] },
  VN: { member: members.auburn, currency: '₫', invitation: ['Tỏa sáng theo', 'cách của bạn!'] },
} satisfies Record<string, Market>;

// The app writes white text over the top of a slide and its footer hides the foot, so the subject keeps to a stage between.
const FORMS = [
  { infix: '', size: [390, 844], stage: { top: 290, scale: 1.08 }, logoY: { ID: 222, VN: 212 } },
  { infix: 'SM_', size: [360, 640], stage: { top: 228, scale: 0.8 }, logoY: { ID: 200, VN: 165 } },
] as const;

/**
 * The faint disc reaches 28 beyond the blush one and shows as a ring. Its radius of 160 overhangs
 * the 300 wide box by 10 on either side.
 */
const halo = join(faded(0.14, circle(150, 160, 160, paint.white)), circle(150, 160, 132, paint.blush));

/** What each slide shows, in a box of 300 by 320. */
const subjects = ({ member, currency }: Market) => [
  join(ellipse(150, 304, 150, 16, paint.pink), shelf(142, 304, 138)),
  join(halo, place(shopFront, 150, 112, 164), place(scooter, 82, 244, 120), place(fullBag, 224, 238, 120)),
  join(
    halo,
    place(serum, 256, 96, 120, 12),
    moved(4, 48, 1.05, reviewCard(member)),
    moved(84, 134, 1.05, reviewCard(members.longHair)),
    place(lipstick, 44, 176, 88, -14),
    moved(30, 220, 1.05, reviewCard(member === members.auburn ? members.longHair : members.auburn)),
    place(sticker(tick, paint.green), 238, 224, 32),
  ),
  join(
    halo,
    place(lipstick, 108, 98, 100, -20),
    place(serum, 192, 92, 110, 16),
    place(gift, 150, 182, 176),
    place(ticket(paint.lilac), 62, 252, 104, -14),
    place(coin(), 246, 246, 66),
    place(disc(lettering(currency, 50, 48, 46, paint.plum), paint.gold), 268, 176, 42, 12),
    place(coin(), 42, 130, 40, -12),
  ),
  join(
    halo,
    place(fullBag, 150, 152, 216),
    place(member, 42, 226, 78),
    place(members.longHair, 258, 226, 78),
    place(heart(paint.rose), 246, 84, 34, 14),
  ),
];

function slidesOf(country: keyof typeof MARKETS, { infix, size, stage, logoY }: (typeof FORMS)[number]) {
  const [width, height] = size;
  // Centres the scaled box: on the 390 wide form it takes 324, which leaves 33 at each side; on
  // the 360 wide one it takes 240 and leaves 60.
  const left = (width - 300 * stage.scale) / 2;
  // Keyed by slide index; the slides between the first and the last find no entry and fall back to
  // an empty string.
  const headlines: Record<number, Markup> = {
    0: moved(width / 2 - 100, logoY[country] - 24, 2, logotype(paint.white)),
    4: lines(MARKETS[country].invitation, width / 2, stage.top * 0.54, 40 * stage.scale, paint.white, SERIF),
  };

  // The small form of the first Indonesian slide becomes
  // images/welcome/id/walkthrough_ID_SM_0.png. The ellipse is centred on the foot of the canvas,
  // and its height puts the crest at 230 in the subject's box in both forms: 844 - 305.6 = 538.4,
  // which is 290 + 230 * 1.08.
  return subjects(MARKETS[country]).map((subject, index): [string, Picture] => [
    `images/welcome/${country.toLowerCase()}/walkthrough_${country}_${infix}${index}.png`,
    hosted(
      size,
      rect(0, 0, width, height, paint.red),
      ellipse(width / 2, height, width * 1.1, height - stage.top - 230 * stage.scale, paint.petal),
      place(sparkle(paint.gold), width - 34, 44, 22),
      place(sparkle(paint.petal), 30, 30, 14),
      place(sparkle(paint.petal), 24, stage.top + 10, 18),
      place(sparkle(paint.gold), width - 22, stage.top + 130, 14),
      headlines[index] ?? '',
      moved(left, stage.top, stage.scale, subject),
    ),
  ]);
}

/**
 * A repeated key would silently replace the earlier picture, so country, infix and index together
 * must stay unique.
 */
export const welcomePictures = Object.fromEntries(
  FORMS.flatMap((form) => [...slidesOf('ID', form), ...slidesOf('VN', form)]),
);
