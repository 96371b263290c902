/*
 * Draws the small round and square pictures, such as logos, icons, flags and faces, each as a
 * complete SVG. The flags are kept as bare fragments, which get their size and border only when
 * one is drawn.
 */
import type { Maker } from '../data/catalog/brands';
import type { OriginCode } from '../data/catalog/origins';
import { dice } from '../kit/random';
import { drawShape, type Shape } from './shapes';
import { circle, ellipse, faded, hsl, path, placed, rect, SANS, SERIF, stroke, svg, text } from './svg';

export function drawLogo({ brand, hue }: Maker) {
  const ink = hsl(hue, 45, 30);
  // The remainder picks the mark: 0 a disc, 1 petals, 2 a diamond. An id of 7 gives petals. It
  // also picks the font of the name, which is sans serif only for 0.
  const style = brand.my_kivo_sql_id % 3;
  const petals = [-50, 0, 50].map((turn) =>
    placed(100, 104, 1, ellipse(0, -32, 13, 30, hsl(hue, 58, 66)), turn),
  );
  const initial = (fill: string) => text(100, 90, brand.name.charAt(0), { size: 44, fill, font: SERIF });
  const marks = [
    circle(100, 74, 36, ink) + initial('#fff'),
    faded(0.85, ...petals),
    stroke('M100 30l44 44l-44 44l-44-44z', ink, 3) + initial(ink),
  ];
  return svg(
    200,
    200,
    rect(0, 0, 200, 200, '#fff'),
    marks[style] ?? '',
    text(100, 150, brand.name, { size: 28, fill: ink, maxWidth: 180, font: style ? SERIF : SANS }),
  );
}

/**
 * At 0.43 a shape of the largest size, 280 by 320, becomes about 120 by 138, which still fits
 * inside the disc.
 */
export const drawTile = (shape: Shape, hue: number) =>
  svg(200, 200, circle(100, 100, 100, hsl(hue, 70, 93)), placed(100, 166, 0.43, drawShape(shape, { hue })));

export const drawSwatch = (colour: string) =>
  svg(200, 200, circle(100, 100, 100, colour), faded(0.35, stroke('M40 88a62 62 0 0 1 48-48', '#fff', 12)));

/**
 * Bands share the height of 40 equally, so a wider band is made by repeating its colour. Each
 * rectangle runs on past its band, and the next one covers the excess.
 */
const stripes = (...colours: string[]) =>
  colours.map((colour, index) => rect(0, (index * 40) / colours.length, 60, 40, colour)).join('');

export const FLAGS: Record<OriginCode, string> = {
  id: stripes('#e70011', '#fff'),
  vn: stripes('#da251d') + path('M30 8l7 21.7l-18.4-13.4h22.8l-18.4 13.4z', '#ff0'),
  kr:
    stripes('#fff') +
    circle(30, 20, 10, '#0047a0') +
    path('M20 20a10 10 0 0 1 20 0a5 5 0 0 0-10 0a5 5 0 0 1-10 0', '#cd2e3a') +
    stroke('M10 13l5-7M45 6l5 7M10 27l5 7M45 34l5-7', '#000', 4),
  jp: stripes('#fff') + circle(30, 20, 12, '#bc002d'),
  fr: stripes('#fff') + rect(0, 0, 20, 40, '#002654') + rect(40, 0, 20, 40, '#ce1126'),
  us:
    stripes(...Array.from({ length: 13 }, (_, row) => (row % 2 ? '#fff' : '#b22234'))) +
    rect(0, 0, 25, 21.5, '#3c3b6e'),
  th: stripes('#a51931', '#fff', '#2d2a4a', '#2d2a4a', '#fff', '#a51931'),
  de: stripes('#000', '#d00', '#ffce00'),
};

export const drawFlag = (flag: string) => svg(60, 40, flag, stroke('M0 0h60v40h-60z', '#ddd', 1));

export function drawAvatar(seed: string) {
  const random = dice(`avatar ${seed}`);
  const hue = random.between(0, 359);
  const skin = random.pick(['#f6d9c2', '#ecc4a3', '#dcab84', '#c58f66']);
  const wearsScarf = random.chance(0.25);
  // A scarf reuses the hair's shapes in a cloth colour: it reaches further down, colours the
  // shoulders too and hides the neck.
  const hair = wearsScarf ? hsl(hue + 150, 34, 58) : random.pick(['#241a1a', '#3d2820', '#5f3c28']);
  return svg(
    200,
    200,
    rect(0, 0, 200, 200, hsl(hue, 65, 88)),
    rect(50, 34, 100, wearsScarf ? 150 : random.pick([96, 120, 150]), hair, 50),
    ellipse(100, 212, 74, 62, wearsScarf ? hair : hsl(hue + 180, 42, 56)),
    wearsScarf ? '' : rect(87, 120, 26, 42, skin, 13),
    ellipse(100, 96, 36, 42, skin),
    path(
      random.pick([
        'M60 92q4-50 44-46q36 2 36 46q-24-10-34-30q-16 24-46 30',
        'M61 84q6-40 39-40t39 40q-39-24-78 0',
      ]),
      hair,
    ),
    circle(86, 98, 3.5, '#2b1d1a'),
    circle(114, 98, 3.5, '#2b1d1a'),
    faded(0.3, circle(78, 111, 7, '#f0717f'), circle(122, 111, 7, '#f0717f')),
    stroke('M91 118q9 8 18 0', '#bf4558', 4),
  );
}

/**
 * Doubled, the avatar is 400 square. Moving it left by 87.5, half of 400 minus 225, keeps the face
 * in the middle of the narrower picture.
 */
export const drawPortrait = (seed: string) => svg(225, 400, placed(-87.5, 0, 2, drawAvatar(seed)));
