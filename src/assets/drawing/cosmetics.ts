/*
 * Draws beauty products as SVG text in a box of 100 by 100, built from flat shapes laid over one
 * another. Bronze strips and half-transparent white strokes give the flat colours some depth.
 * vanity reuses four of the finished motifs, so a change to one of those shows there too.
 */
import { flower, heart, sparkle } from './ornaments';
import { paint } from './palette';
import { circle, ellipse, faded, join, line, path, place, rect } from './shapes';

/**
 * Painted after the surface it shines on, or that surface would cover it.
 */
const gleam = (d: string) => faded(0.55, line(d, paint.white, 2.5));

/**
 * The case starts at y 58 and the gold collar ends at 60, so the overlap leaves no gap between
 * them.
 */
export const lipstick = join(
  path('M40 42V20q0-4 3-6L56 4q4-2 4 3v35Z', paint.red),
  gleam('M45 21v14'),
  rect(37, 40, 26, 20, paint.gold, 2),
  rect(55, 40, 5, 20, paint.bronze),
  rect(33, 58, 34, 40, paint.plum, 4),
  rect(33, 63, 34, 3, paint.gold),
  gleam('M39 73v18'),
);

/**
 * The flower sits at y 76, the middle of the label band that runs from 66 to 86.
 */
export const jar = join(
  rect(18, 54, 64, 44, paint.white, 12),
  rect(18, 66, 64, 20, paint.petal),
  rect(21, 50, 58, 6, paint.bronze),
  rect(16, 35, 68, 17, paint.gold, 5),
  gleam('M24 42h18'),
  place(flower(paint.berry), 50, 76, 15),
);

export const serum = join(
  rect(43, 2, 14, 24, paint.plum, 7),
  rect(38, 22, 24, 15, paint.gold, 2),
  rect(55, 22, 4, 15, paint.bronze),
  rect(28, 36, 44, 62, paint.rose, 11),
  rect(36, 55, 28, 31, paint.white, 3),
  place(sparkle(paint.berry), 50, 66, 13),
  line('M43 79h14', paint.pink, 2),
  gleam('M35 48q0-5 6-6'),
);

export const tube = join(
  path('M28 8h44l-8 72H36Z', paint.lavender),
  rect(27, 2, 46, 8, paint.lilac, 2),
  rect(36, 79, 28, 19, paint.lilac, 4),
  circle(50, 36, 11, paint.white),
  place(heart(paint.lilac), 50, 36.5, 12),
  line('M42 56h16M45 63h10', paint.lilac, 2.5),
);

export const perfume = join(
  circle(50, 17, 12, paint.berry),
  rect(41, 27, 18, 11, paint.gold, 2),
  rect(18, 37, 64, 61, paint.peach, 16),
  path('M25 60q13-6 25 0t25 0v20q0 11-11 11H36q-11 0-11-11Z', paint.pink),
  rect(37, 62, 26, 18, paint.white, 3),
  place(heart(paint.red), 50, 71, 10),
  gleam('M26 53q0-8 9-9'),
);

/**
 * The plum ellipse lies 5 below the berry one of the same size, and the strip that stays visible
 * reads as the thickness of the base.
 */
export const compact = join(
  circle(50, 40, 33, paint.berry),
  circle(50, 40, 26, paint.blush),
  line('M38 42l15-16M45 48l9-10', paint.white, 3),
  ellipse(50, 84, 38, 14, paint.plum),
  ellipse(50, 79, 38, 14, paint.berry),
  ellipse(50, 78, 28, 9, paint.peach),
);

export const brush = join(
  path('M43 42C24 16 36 2 50 2s26 14 7 40Z', paint.pink),
  gleam('M43 13q-1 9 3 17'),
  rect(42, 40, 16, 15, paint.gold, 2),
  path('M42 55h16l-4 40q-4 6-8 0Z', paint.plum),
);

/**
 * Listed from back to front, with the jar overlapping the tube. The outer two lean outwards by 8
 * degrees, and the boxes end between y 84 and 88, so the group seems to stand on one surface.
 */
export const vanity = join(
  place(tube, 30, 52, 64, -8),
  place(serum, 53, 47, 76),
  place(lipstick, 79, 60, 52, 8),
  place(jar, 33, 69, 38),
);
