import { starRow } from '@/assets/drawing/community';
import { brush, jar, lipstick, perfume, serum, tube } from '@/assets/drawing/cosmetics';
import { sparkle } from '@/assets/drawing/ornaments';
import { paint } from '@/assets/drawing/palette';
import {
  circle,
  faded,
  join,
  lettering,
  line,
  type Markup,
  place,
  rect,
  type Size,
} from '@/assets/drawing/shapes';

/** A top-to-bottom wash over the whole picture. */
export const wash = ([width, height]: Size, top: string, bottom: string) =>
  join(
    `<linearGradient id="wash" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>`,
    rect(0, 0, width, height, 'url(#wash)'),
  );

// Hand-placed, as fractions of the picture, to stay clear of its middle.
const SPARKLES = [
  [0.06, 0.22, 1],
  [0.15, 0.8, 0.6],
  [0.27, 0.1, 0.5],
  [0.74, 0.9, 0.5],
  [0.86, 0.14, 0.7],
  [0.95, 0.66, 1],
] as const;

export const sparkles = ([width, height]: Size, size: number, color: string = paint.white) =>
  join(...SPARKLES.map(([x, y, scale]) => place(sparkle(color), x * width, y * height, size * scale)));

/** A wash with two pale discs, calm enough to lie under a title. */
export function softGlow(size: Size, top: string, bottom: string) {
  const [width, height] = size;
  const radius = Math.min(height * 0.8, width * 0.4);
  return join(
    wash(size, top, bottom),
    faded(
      0.16,
      circle(width * 0.04, height, radius, paint.white),
      circle(width * 0.92, 0, radius * 0.8, paint.white),
    ),
  );
}

/** The house background. */
export const glow = (size: Size, top: string, bottom: string) =>
  join(softGlow(size, top, bottom), sparkles(size, Math.min(16, size[1] / 4)));

/** Centred lines of text, the first at `y`. */
export const lines = (
  texts: readonly string[],
  x: number,
  y: number,
  size: number,
  fill: string,
  font?: string,
) => join(...texts.map((text, index) => lettering(text, x, y + index * size * 1.28, size, fill, font)));

/** The family name inside the app's Playfair Display file. */
export const SERIF = 'Kivo Serif';

/** A tall product group standing on a point. */
export const shelf = (x: number, floor: number, height: number) => {
  const stand = (subject: Markup, offset: number, scale: number, turn = 0) =>
    place(subject, x + offset * height, floor - scale * height * 0.48, scale * height, turn);
  return join(
    stand(brush, -0.72, 0.74, -12),
    stand(tube, -0.42, 0.86),
    stand(serum, 0, 1),
    stand(perfume, 0.48, 0.72),
    stand(jar, -0.24, 0.46),
    stand(lipstick, 0.86, 0.6),
  );
};

/** A review as the app shows it, in a box of 200 by 70. */
export const reviewCard = (member: Markup) =>
  join(
    rect(0, 0, 200, 70, paint.white, 14),
    place(member, 35, 35, 48),
    starRow(112, 21, 14),
    line('M73 41h108M73 53h70', paint.petal, 5),
  );
