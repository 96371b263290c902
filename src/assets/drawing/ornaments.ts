/*
 * Supplies the small motifs that the other drawings share, as SVG text in a box of 100 by 100.
 * Colours are arguments, so one shape serves many places. The marks, from tick to percent, keep to
 * the middle of the box, which lets disc and sticker put them on a full circle.
 */
import { paint } from './palette';
import { circle, join, line, type Markup, outlined, path, place, rect, repeat, ring } from './shapes';

export const sparkle = (fill: string) =>
  path('M50 0C55 33 67 45 100 50C67 55 55 67 50 100C45 67 33 55 0 50C33 45 45 33 50 0Z', fill);

/**
 * The outline has the fill's own colour: its round joins soften the points and its width of 8 adds
 * 4 on each side.
 */
export const star = (fill: string) =>
  outlined(path('M50 7 64 35 95 40 72 62 78 93 50 78 22 93 28 62 5 40 36 35Z', fill), fill, 8);

export const heart = (fill: string) =>
  path(
    'M50 92C22 72 4 55 4 34 4 19 16 9 29 9c9 0 17 5 21 13C54 14 62 9 71 9c13 0 25 10 25 25 0 21-18 38-46 58Z',
    fill,
  );

export const bolt = (fill: string) => outlined(path('M60 4 18 57h28l-6 39 42-55H54Z', fill), fill, 4);

export const leaf = (fill: string, vein: string) =>
  join(path('M16 84C8 36 40 12 90 10 90 60 66 92 16 84Z', fill), line('M8 92 64 36', vein, 4));

/**
 * Placing at 50, 50 with size 100 neither moves nor scales, so each petal is just turned about the
 * centre. Five steps of 72 degrees close the circle.
 */
export const flower = (fill: string, centre: string = paint.gold) =>
  join(
    repeat(5, (index) => place(circle(50, 24, 21, fill), 50, 50, 100, index * 72)),
    circle(50, 50, 13, centre),
  );

/**
 * A square looks the same after 90 degrees, so turns of 0, 30 and 60 give twelve evenly spaced
 * corners.
 */
export const rosette = (fill: string) =>
  repeat(3, (index) => place(rect(11, 11, 78, 78, fill, 12), 50, 50, 100, index * 30));

export const tick = (color: string) => line('M29 52 44 66 72 36', color, 10);
export const cross = (color: string) => line('M34 34 66 66M66 34 34 66', color, 9);
export const plus = (color: string) => line('M50 28V72M28 50H72', color, 9);
export const exclamation = (color: string) => join(line('M50 27V54', color, 11), circle(50, 72, 6.5, color));
export const infoMark = (color: string) => join(line('M50 47V73', color, 11), circle(50, 29, 6.5, color));
export const hands = (color: string) => line('M50 26V52L66 62', color, 9);
/**
 * The corners' x values, 40, 70 and 40, average 50, so the triangle looks centred on a disc.
 */
export const playMark = (color: string) => outlined(path('M40 31 70 50 40 69Z', color), color, 6);

export const questionMark = (color: string) =>
  join(line('M37 38c0-17 27-17 27 0 0 10-14 10-14 20', color, 9), circle(50, 74, 5.5, color));

export const percent = (color: string) =>
  join(line('M66 30 34 70', color, 7), ring(34, 35, 8, color, 6), ring(66, 65, 8, color, 6));

export const disc = (mark: Markup, fill: string) => join(circle(50, 50, 50, fill), mark);

/** A disc with a white rim, for the corner of an illustration. */
export const sticker = (mark: (color: string) => Markup, fill: string) =>
  join(circle(50, 50, 57, paint.white), disc(mark(paint.white), fill));
