/*
 * Draws each kind of packaging from a few flat pieces and writes the brand and product name on it.
 * The caller gives a hue, from which the matching tones are worked out; the chosen shape then
 * returns its pieces from back to front, and a shadow goes beneath them. Pieces overlap by a few
 * units so that no gap shows between a cap and its body. Names are written through a callback, so
 * a shape decides only where they go and how wide they may be.
 */
import { circle, ellipse, faded, hsl, path, placed, rect, SERIF, stroke, text } from './svg';

export interface Packaging {
  hue: number;
  /** The colour of what is inside. */
  shade?: string;
  brand?: string;
  label?: string;
}

/**
 * What a shape is given to draw with: tones of a single hue, apart from a shade that the product
 * may set itself.
 */
interface Paint {
  body: string;
  pale: string;
  dark: string;
  shade: string;
  /** Writes the brand and the kind of product, centred at this height. */
  label: (y: number, width: number, fill?: string) => string;
}

const GOLD = '#d8b56d';
const WHITE = '#fffdfb';

const gleam = (x: number, y: number, height: number) => faded(0.4, rect(x, y, 9, height, '#fff', 4.5));

// Each stands on y = 0, centred on x = 0, and is at most 320 high and 280 wide.
const SHAPES = {
  bottle: ({ body, dark, label }: Paint) => [
    rect(-32, -310, 64, 62, dark, 8),
    rect(-62, -254, 124, 254, body, 26),
    rect(-62, -175, 124, 110, WHITE),
    label(-124, 108),
    gleam(-50, -236, 50),
  ],
  dropper: ({ body, dark, label }: Paint) => [
    rect(-17, -310, 34, 80, dark, 17),
    rect(-31, -246, 62, 52, GOLD, 5),
    path('M-24-196h48q42 8 42 46v130q0 20-20 20h-92q-20 0-20-20v-130q0-38 42-46z', body),
    rect(-54, -130, 108, 98, WHITE, 4),
    label(-84, 96),
    gleam(-20, -240, 40),
  ],
  // The whole body takes the colour of the contents, which is why the default shade is lighter for
  // this shape than for the others.
  pump: ({ shade, dark, label }: Paint) => [
    path('M-20-318h74q8 0 8 10v8h-42v12h-40z', dark),
    rect(-8, -290, 16, 28, GOLD),
    rect(-28, -266, 56, 36, dark, 5),
    rect(-60, -234, 120, 234, shade, 24),
    rect(-48, -160, 96, 100, WHITE, 6),
    label(-113, 86),
    gleam(-48, -218, 46),
  ],
  // The cover is see-through and painted over the nozzle, which stays visible inside it.
  spray: ({ body, pale, dark, label }: Paint) => [
    rect(-16, -298, 32, 50, dark, 4),
    faded(0.6, rect(-44, -316, 88, 74, pale, 16)),
    rect(-46, -250, 92, 14, GOLD),
    rect(-46, -238, 92, 238, body, 12),
    label(-130, 80),
    gleam(-37, -222, 64),
  ],
  // It stands on its cap: the body narrows from 156 to 92, the width of the cap, and reaches 2
  // units into it.
  tube: ({ body, pale, dark, label }: Paint) => [
    path('M-78-300h156l-32 244h-92z', body),
    rect(-79, -312, 158, 16, pale, 2),
    rect(-46, -58, 92, 58, dark, 9),
    label(-200, 116),
    faded(0.6, circle(0, -122, 22, WHITE)),
  ],
  jar: ({ body, dark, label }: Paint) => [
    rect(-112, -138, 224, 138, body, 30),
    rect(-108, -144, 216, 10, GOLD),
    rect(-116, -200, 232, 58, dark, 12),
    label(-74, 170),
    gleam(-96, -120, 86),
  ],
  // The open stick stands on the left and its cap on the right, centred on 59. Labels are always
  // written around x = 0, so this one is moved there, in white because the cap is dark.
  lipstick: ({ dark, shade, label }: Paint) => [
    path('M-72-196v-66q0-12 10-20l34-24q14-8 14 8v102z', shade),
    rect(-79, -200, 72, 74, GOLD, 3),
    rect(-86, -130, 86, 130, dark, 7),
    rect(16, -176, 86, 176, dark, 7),
    gleam(-68, -192, 58),
    placed(59, 0, 1, label(-92, 76, WHITE)),
  ],
  wand: ({ dark, shade, label }: Paint) => [
    rect(-70, -206, 40, 22, GOLD, 3),
    rect(-88, -188, 76, 188, shade, 14),
    placed(-50, 0, 1, label(-96, 66, WHITE)),
    gleam(-80, -174, 50),
    rect(20, -128, 66, 128, dark, 10),
    rect(49, -262, 8, 136, '#d9d2cc'),
    rect(42, -312, 22, 58, shade, 11),
  ],
  compact: ({ body, dark, shade, label }: Paint) => [
    circle(0, -188, 108, dark),
    circle(0, -188, 90, '#eef3f6'),
    label(-194, 140),
    ellipse(0, -46, 128, 46, dark),
    ellipse(0, -62, 128, 46, body),
    ellipse(0, -62, 100, 33, shade),
  ],
  palette: ({ dark, shade, label }: Paint) => [
    rect(-138, -270, 276, 124, dark, 10),
    rect(-124, -258, 248, 100, '#eef3f6', 5),
    label(-210, 200),
    rect(-138, -142, 276, 142, dark, 10),
    ...[0, 1, 2, 3, 4, 5, 6, 7].map((pan) => {
      // Four pans to a row: pan 5 is in column 1 of row 1, at x -60 and y -67.
      const [x, y] = [-124 + (pan % 4) * 64, -129 + Math.floor(pan / 4) * 62];
      // The tint makes a range out of one shade. Pan 0 is the palest, with a light layer at 0.72;
      // the layer thins out to nothing at pan 4, the plain shade, and then darkens up to 0.54 at
      // pan 7.
      const tint = faded(Math.abs(pan - 4) * 0.18, rect(x, y, 56, 54, pan < 4 ? '#fff3e6' : '#2b1a17', 6));
      return rect(x, y, 56, 54, shade, 6) + tint;
    }),
  ],
  perfume: ({ body, pale, dark, label }: Paint) => [
    rect(-38, -284, 76, 60, dark, 10),
    rect(-22, -226, 44, 24, GOLD),
    rect(-98, -204, 196, 204, pale, 22),
    rect(-84, -172, 168, 152, body, 14),
    rect(-60, -136, 120, 78, WHITE, 2),
    label(-99, 108),
    gleam(-78, -160, 120),
  ],
  sachet: ({ body, pale, label }: Paint) => [
    rect(-108, -296, 216, 296, pale, 8),
    rect(-97, -282, 194, 268, body, 4),
    label(-226, 170),
    circle(0, -104, 64, WHITE),
    path('M0-146q34 42 30 60a30 28 0 0 1-60 0q-4-18 30-60z', body),
  ],
  // The label is turned to run up the handle, so its width limit of 140, scaled by 0.72, measures
  // about 101 along the handle.
  brush: ({ body, dark, label }: Paint) => [
    path('M-24-196q-52-70-36-96q60-50 120 0q16 26-36 96z', body),
    rect(-25, -200, 50, 52, GOLD, 3),
    path('M-25-150h50l-8 136q-17 26-34 0z', dark),
    placed(2, -84, 0.72, label(0, 140, WHITE), -90),
  ],
  box: ({ body, pale, dark, label }: Paint) => [
    stroke('M0-216q-84-84-72-14q14 16 72 14q84-84 72-14q-14 16-72 14', dark, 12),
    rect(-120, -176, 240, 176, body, 6),
    rect(-130, -214, 260, 46, pale, 6),
    rect(-14, -214, 28, 214, dark),
    rect(-80, -124, 160, 76, WHITE, 4),
    label(-88, 144),
  ],
  card: ({ body, dark, label }: Paint) => [
    rect(-140, -236, 280, 176, body, 14),
    rect(-96, -236, 18, 176, dark),
    stroke('M-87-190q-50-44-40-2q8 8 40 2q50-44 40-2q-8 8-40 2', dark, 7),
    placed(32, 0, 1, label(-140, 180)),
  ],
};

/**
 * Taken from the keys above, so a new entry there is a valid shape at once, for the type as well
 * as for the check below.
 */
export type Shape = keyof typeof SHAPES;

/**
 * Looks at own keys only, so that inherited names such as "toString" are refused.
 */
export const isShape = (name: unknown): name is Shape =>
  typeof name === 'string' && Object.hasOwn(SHAPES, name);

/** A product with its shadow, standing on the origin. */
export function drawShape(shape: Shape, { hue, shade, brand = '', label = '' }: Packaging) {
  const body = hsl(hue, 58, 78);
  const dark = hsl(hue, 36, 27);
  const parts = SHAPES[shape]({
    body,
    pale: hsl(hue, 55, 89),
    dark,
    shade: shade ?? hsl(hue, 52, shape === 'pump' ? 74 : 58),
    // The height given is the baseline of the brand; the product's name follows 21 lower, in small
    // capitals held to 0.85 of the width. The ink is dark unless a shape asks for another, as
    // those do that write on a dark part.
    label: (y, maxWidth, fill = dark) =>
      text(0, y, brand, { size: 24, fill, maxWidth, font: SERIF }) +
      text(0, y + 21, label.toUpperCase(), { size: 11, fill, maxWidth: maxWidth * 0.85, weight: 400 }),
  });
  return faded(0.09, ellipse(0, 2, 112, 9, '#000')) + parts.join('');
}
