/*
 * Draws motifs for messages, sharing and people as SVG text in a box of 100 by 100. Fixed pictures
 * are constants, while functions take a colour or a face to put inside the frame. Parts are
 * painted in the order they are joined, and several drawings rely on that to hide the ends or
 * edges of earlier parts.
 */
import { heart, star } from './ornaments';
import { paint } from './palette';
import {
  circle,
  ellipse,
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
} from './shapes';

/**
 * The row is centred on x with steps of 1.2 sizes. Five stars of size 10 stand at -24, -12, 0, 12
 * and 24 from x; an even count leaves x between the middle two.
 */
export const starRow = (x: number, y: number, size: number, count = 5) =>
  repeat(count, (index) => place(star(paint.gold), x + (index - (count - 1) / 2) * size * 1.2, y, size));

export const bubble = (fill: string, face: Markup = starRow(50, 44, 18, 3)) =>
  join(path('M22 16h56q16 0 16 16v24q0 16-16 16H46L26 90V72h-4Q6 72 6 56V32q0-16 16-16Z', fill), face);

/**
 * The screen uses the phone's own coordinates and is painted last without clipping, so it should
 * stay within x 27 to 73 and y 5 to 95 to keep the frame visible.
 */
export const phone = (screen: Markup) =>
  join(
    rect(24, 2, 52, 96, paint.plum, 10),
    rect(27, 5, 46, 90, paint.white, 7.5),
    rect(43, 8, 14, 3, paint.plum, 1.5),
    screen,
  );

export const notebook = join(
  rect(18, 10, 64, 84, paint.rose, 8),
  rect(24, 18, 52, 70, paint.white, 4),
  rect(37, 5, 26, 14, paint.berry, 5),
  line('M33 36h34M33 49h34M33 62h24M33 75h16', paint.petal, 4),
);

export const pencil = join(
  rect(41, 4, 18, 16, paint.berry, 5),
  rect(41, 16, 18, 58, paint.gold),
  path('M41 74h18l-9 22Z', paint.peach),
  path('M46 86h8l-4 10Z', paint.plum),
);

/**
 * Painted from back to front: the back, the letter with its heart, then the front. The front's
 * edge dips from y 42 at the sides to 68 in the middle, so the heart, which ends at 47, stays in
 * view.
 */
export const envelope = join(
  rect(8, 38, 84, 54, paint.berry, 7),
  rect(19, 12, 62, 60, paint.white, 5),
  place(heart(paint.red), 50, 35, 24),
  path('M8 42 50 68 92 42v43q0 7-7 7H15q-7 0-7-7Z', paint.pink),
  path('M10 90 50 62 90 90l-5 2H15Z', paint.rose),
);

/**
 * The clapper and the knob come first and the body covers part of them. The clapper reaches y 94
 * and shows below the body's edge at 81.
 */
export const bell = join(
  circle(50, 83, 11, paint.berry),
  circle(50, 13, 6, paint.berry),
  path(
    'M50 14c18 0 27 13 27 30 0 20 10 24 10 31q0 6-6 6H19q-6 0-6-6c0-7 10-11 10-31 0-17 9-30 27-30Z',
    paint.rose,
  ),
  faded(0.6, line('M33 45q0-16 11-20', paint.white, 4)),
);

/**
 * The handle starts beneath the ring, which is painted later and hides its round end.
 */
export const magnifier = join(
  line('M66 66 88 88', paint.plum, 12),
  circle(42, 42, 31, paint.white),
  ring(42, 42, 31, paint.rose, 9),
  line('M24 40q1-13 14-16', paint.petal, 4),
);

export const shield = (fill: string, face: Markup) =>
  join(path('M50 4q18 12 38 12v32c0 24-17 40-38 48C29 88 12 72 12 48V16q20 0 38-12Z', fill), face);

export const photo = join(
  outlined(rect(8, 18, 84, 64, paint.petal, 8), paint.white, 6),
  circle(70, 37, 8, paint.gold),
  path('M11 70 36 42 58 66 69 56 89 73q0 6-6 6H17q-6 0-6-6Z', paint.rose),
);

const QR_MODULES = ['0000101', '0000010', '0000110', '1011011', '0101101', '0011010', '0101111'];

/**
 * A picture in the style of a QR code, with far fewer modules than a real symbol has.
 */
export function qrCode(color: string) {
  // The inner square is centred in the frame: 7 on either side of 10 makes 24.
  const finder = (x: number, y: number) =>
    join(outlined(rect(x, y, 24, 24, 'none', 4), color, 5), rect(x + 7, y + 7, 10, 10, color, 2));
  // Column x starts at 22 + 10x, and rows follow the same step. Modules whose row and column add
  // up to 2 or less are skipped, which keeps the top left finder free.
  const modules = QR_MODULES.flatMap((row, y) =>
    [...row].map((bit, x) =>
      bit === '1' && y + x > 2 ? rect(22 + x * 10, 22 + y * 10, 8.5, 8.5, color, 2) : '',
    ),
  );
  // White patches for the other two finders, painted after the modules and before the finders. The
  // fifth bit of the first row, for example, lands at 62, 22 and is wiped by the first patch.
  const clearance = join(rect(60, 4, 36, 35, paint.white), rect(4, 60, 35, 36, paint.white));
  return join(
    rect(0, 0, 100, 100, paint.white, 10),
    ...modules,
    clearance,
    finder(10, 10),
    finder(66, 10),
    finder(10, 66),
  );
}

const BAR_WIDTHS = [4, 2, 5, 2, 3, 5, 2, 4, 2, 5, 3];

/**
 * Bars start 7.3 apart whatever their width, so a bar of 5 leaves a gap of 2.3. The last one runs
 * from 85 to 88, which leaves the same margin of 12 as on the left.
 */
export const barcode = (color: string) =>
  join(...BAR_WIDTHS.map((width, index) => rect(12 + index * 7.3, 28, width, 44, color)));

export const viewfinder = (color: string) =>
  line('M4 26V12q0-8 8-8h14M74 4h14q8 0 8 8v14M96 74v14q0 8-8 8H74M26 96H12q-8 0-8-8V74', color, 6);

/**
 * With hijab set, hair is the colour of the cloth.
 */
type Look = { skin: string; hair: string; top: string; hijab?: boolean };

/** Head and shoulders, cut to a disc. */
function portrait({ skin, hair, top, hijab }: Look, backdrop: string) {
  // The lower edge is an arc of radius 50 whose ends lie on the backdrop's rim, so the shoulders
  // fit the disc without a clip path.
  const shoulders = path('M18 88.4Q24 72 50 72t32 16.4a50 50 0 0 1-64 0Z', top);
  // Cloth falls over the shoulders, but long hair goes behind them, and then the neck has to be
  // painted on top.
  const behind = hijab
    ? join(
        shoulders,
        path(
          'M50 14c18 0 26 14 26 32 0 14 0 22-4 29Q62 90 46 91 32 86 27 74c-3-7-3-15-3-28 0-18 8-32 26-32Z',
          hair,
        ),
      )
    : join(
        path('M50 14c20 0 27 15 27 32 0 12 5 20 1 30H22c-4-10 1-18 1-30 0-17 7-32 27-32Z', hair),
        shoulders,
        rect(43, 58, 14, 23, skin, 7),
      );
  const fringe = hijab
    ? 'M31 42Q36 24 50 24t19 18Q60 32 50 30 40 32 31 42Z'
    : 'M30 46Q28 22 50 22t20 24Q58 42 54 30 46 42 30 46Z';
  return join(
    circle(50, 50, 50, backdrop),
    behind,
    ellipse(50, 47, 17.5, 20.5, skin),
    path(fringe, hair),
    line('M39.5 48q3 2.5 6 0M54.5 48q3 2.5 6 0', paint.plum, 1.6),
    faded(0.45, circle(39, 55, 3.4, paint.rose), circle(61, 55, 3.4, paint.rose)),
    path('M45 58q5 1.5 10 0-1 5-5 5t-5-5Z', paint.red),
  );
}

export const members = {
  longHair: portrait({ skin: '#FBD5BC', hair: paint.plum, top: paint.rose }, paint.petal),
  auburn: portrait({ skin: '#E9B48F', hair: '#7A3B2A', top: paint.lilac }, paint.lavender),
  hijab: portrait({ skin: '#F0C09E', hair: paint.berry, top: paint.gold, hijab: true }, paint.cream),
};

/**
 * Meant to lie on a disc of radius 50, which the caller supplies; the lower arc follows its rim.
 */
export const silhouette = (fill: string) =>
  join(circle(50, 39, 17, fill), path('M17 87.6Q23 63 50 63t33 24.6a50 50 0 0 1-66 0Z', fill));
