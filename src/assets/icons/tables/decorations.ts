import { TIERS, tierMedal } from '../../drawing/brand';
import { lipstick, tube } from '../../drawing/cosmetics';
import { disc, sparkle, star } from '../../drawing/ornaments';
import { paint } from '../../drawing/palette';
import {
  circle,
  dashed,
  faded,
  join,
  line,
  type Markup,
  outlined,
  path,
  place,
  rect,
  repeat,
  ring,
} from '../../drawing/shapes';
import { backdrop, figure, motif } from '../kinds';

const dot = (color: string) => motif((fill) => circle(50, 50, 50, fill), color);
const hoop = (color: string, weight: number) =>
  motif((fill) => ring(50, 50, 50 - weight / 2, fill, weight), color);

const across = (length: number, color: string, dashes = '4 4') =>
  backdrop([length, 1], color, (fill) => dashed(line(`M0 .5H${length}`, fill, 1), dashes));

const down = (length: number, color: string, dashes = '3 5') =>
  backdrop([1, length], color, (fill) => dashed(line(`M.5 0V${length}`, fill, 1), dashes));

const product = (subject: Markup) =>
  figure([23, 43], paint.gold, (fill) => join(place(subject, 11.5, 22, 42), place(sparkle(fill), 20, 4, 6)));

export const decorationIcons = {
  SINGLE_DOT: dot(paint.grey),
  FULL_OVAL_ICON: dot(paint.petal),
  OVAL_FULL_ICON: dot(paint.blush),
  OVAL_ICON: hoop(paint.petal, 8),
  OUTLINE_CIRCLE: hoop(paint.pink, 4),
  ECLIPSE_ICON_FILLED: dot(paint.petal),
  ECLIPSE_ICON_FILLED_1: dot(paint.blush),
  ECLIPSE_ICON_HALF_FILLED: motif((fill) => path('M0 75a50 50 0 0 1 100 0Z', fill), paint.petal),
  ECLIPSE_ROUNDED_ICON: motif(
    (fill) => faded(0.45, ring(50, 50, 44, fill, 10), ring(50, 50, 22, fill, 10)),
    paint.petal,
    93,
  ),
  ELIPSE: motif((fill, inside) => outlined(circle(50, 50, 45, inside), fill, 10), paint.pink),
  ELIPSE_HALF: motif(
    (fill, rest) => join(outlined(circle(50, 50, 45, rest), fill, 10), path('M50 5a45 45 0 0 0 0 90Z', fill)),
    paint.pink,
  ),

  SPARKLE_ICON: motif(
    (fill) => join(place(sparkle(fill), 40, 58, 78), place(sparkle(fill), 80, 20, 36)),
    paint.gold,
  ),
  KITE_ICON: motif(sparkle, paint.pink),
  KITE_ICON_WHITE: motif(sparkle, paint.white),
  DIAMOND: motif(sparkle, paint.white),
  STAR_RHOMBUS_SHAPE: motif(sparkle, paint.white),
  STAR_ICON: motif(sparkle, paint.gold),
  STAR_ICON_PINK: motif(sparkle, paint.rose),
  IMAGE_STAR_MASK: motif(star, paint.petal, 106),
  STAR_WITH_PINK_BG: motif((fill) => disc(place(star(paint.white), 50, 48, 56), fill), paint.pink, 16),
  STAR_WITH_DOUBLE_CIRCLE: motif(
    (fill) => join(ring(50, 50, 47, fill, 5), circle(50, 50, 38, fill), place(star(paint.white), 50, 48, 46)),
    paint.rose,
  ),
  RIBBON_STAR: motif((color) => tierMedal({ ...TIERS.KIVO, color }), paint.pink),

  LIPSTICK: product(lipstick),
  CREAM: product(tube),
  STROKE_BOX_ICON: figure([22, 12], paint.berry, (fill) =>
    outlined(rect(1, 1, 20, 10, 'none', 2), fill, 0.8),
  ),
  STROKE_BOX_FILL: figure([22, 12], paint.pink, (fill) => rect(1, 1, 20, 10, fill, 2)),
  STROKE_HAMMER_ICON: figure([22, 12], paint.berry, (fill) => line('M1 8q2.5-7 5 0t5 0 5 0 5 0', fill, 1)),
  REACTANGLE_DOTTED_SQUARE: motif(
    (fill) => repeat(25, (index) => circle(10 + (index % 5) * 20, 10 + Math.floor(index / 5) * 20, 4, fill)),
    paint.petal,
  ),
  REACTANGLE_SLICE: motif((fill) => path('M30 0h70L70 100H0Z', fill), paint.petal),

  LINE: backdrop([100, 1], paint.silver, (fill) => rect(0, 0, 100, 1, fill)),
  DASH_LINE: across(310, paint.silver),
  DASH_SQUARE_DOT_LINE: across(124, paint.red),
  DASH_SQUARE_WHITE_DOT_LINE: across(124, paint.silver),
  VERTICAL_SOLID_LINE: backdrop([1, 100], paint.silver, (fill) => rect(0, 0, 1, 100, fill)),
  VERTICAL_DOTTED_LINE: down(669, paint.red),
  GET_MEMBER_LINE: down(90, paint.pink),
  GET_MEMBER_LINE_EXTRA: down(180, paint.pink),
};
