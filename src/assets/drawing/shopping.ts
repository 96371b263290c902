import { lipstick, serum, tube } from './cosmetics';
import { heart, percent, star } from './ornaments';
import { paint } from './palette';
import { circle, dashed, faded, join, line, type Markup, path, place, rect, repeat, ring } from './shapes';

export const bag = (face: Markup = place(heart(paint.white), 50, 68, 24)) =>
  join(
    path('M20 32h60l6 56q0 8-8 8H22q-8 0-8-8Z', paint.rose),
    faded(0.3, path('M71 32h9l6 56q0 8-8 8h-3Z', paint.berry)),
    line('M36 43V26c0-19 28-19 28 0v17', paint.plum, 4),
    face,
  );

export const fullBag = join(
  place(tube, 31, 36, 50, -18),
  place(lipstick, 70, 35, 46, 18),
  place(serum, 51, 27, 54),
  path('M20 46h60l5 44q0 8-8 8H23q-8 0-8-8Z', paint.red),
  faded(0.4, path('M72 46h8l5 44q0 8-8 8h-2Z', paint.berry)),
  line('M37 57c0 20 26 20 26 0', paint.white, 3.5),
);

export const gift = join(
  line('M50 30C42 4 16 14 30 27q6 4 20 3C58 4 84 14 70 27q-6 4-20 3', paint.gold, 6),
  rect(17, 46, 66, 48, paint.rose, 6),
  faded(0.4, rect(17, 46, 66, 8, paint.berry)),
  rect(11, 31, 78, 18, paint.red, 5),
  rect(43, 31, 14, 63, paint.gold),
);

export const parcel = join(
  path('M12 30 50 48v46L12 75Z', paint.pink),
  path('M88 30 50 48v46l38-19Z', paint.rose),
  path('M50 12 88 30 50 48 12 30Z', paint.petal),
  path('M26 23.4 36 18.6 74 36.6V54l-10 5V41.4Z', paint.white),
  place(heart(paint.white), 29, 63, 14, 12),
);

export const ticket = (fill: string = paint.rose) =>
  join(
    path('M10 24h80q6 0 6 6v12a8 8 0 0 0 0 16v12q0 6-6 6H10q-6 0-6-6V58a8 8 0 0 0 0-16V30q0-6 6-6Z', fill),
    dashed(line('M70 30v42', paint.white, 2), '3 5'),
    place(percent(paint.white), 41, 50, 56),
  );

export const coin = (fill: string = paint.gold) =>
  join(circle(50, 50, 48, fill), ring(50, 50, 37, paint.bronze, 4), place(star(paint.white), 50, 48, 46));

export const bankCard = join(
  rect(6, 22, 88, 58, paint.berry, 8),
  rect(16, 38, 16, 12, paint.gold, 3),
  line('M17 66h12m7 0h12m7 0h12', paint.petal, 4),
  place(heart(paint.pink), 78, 36, 14),
);

export const wallet = join(
  place(rect(20, 30, 60, 40, paint.gold, 5), 48, 34, 100, -12),
  rect(10, 30, 78, 58, paint.rose, 10),
  rect(62, 48, 32, 22, paint.berry, 9),
  circle(74, 59, 4, paint.white),
);

export const shopFront = join(
  rect(13, 36, 74, 56, paint.white),
  rect(20, 56, 32, 23, paint.petal, 3),
  place(lipstick, 30, 70, 18),
  place(serum, 42, 69, 20),
  rect(59, 56, 21, 36, paint.berry, 3),
  circle(64, 75, 1.6, paint.gold),
  rect(22, 10, 56, 18, paint.berry, 5),
  place(heart(paint.white), 50, 18, 10),
  repeat(7, (index) =>
    path(`M${8 + index * 12} 26h12v16a6 6 0 0 1-12 0Z`, index % 2 ? paint.petal : paint.rose),
  ),
  rect(6, 90, 88, 5, paint.plum, 2.5),
);

const wheel = (x: number, y: number) => join(circle(x, y, 11, paint.plum), circle(x, y, 4.5, paint.white));

export const truck = join(
  rect(4, 22, 58, 50, paint.rose, 7),
  path('M62 36h17q3 0 5 3l11 15v13q0 5-5 5H62Z', paint.berry),
  path('M68 42h10l9 12H68Z', paint.blush),
  place(heart(paint.white), 33, 45, 22),
  wheel(25, 73),
  wheel(76, 73),
);

export const scooter = join(
  wheel(24, 79),
  wheel(82, 79),
  rect(6, 24, 30, 27, paint.gold, 4),
  place(heart(paint.white), 21, 38, 13),
  path('M8 76q0-22 22-22h18v14h16l6-28h8l8 28q-14 0-17 10H8Z', paint.rose),
  rect(24, 49, 28, 7, paint.plum, 3.5),
  line('M74 41l-4-14h-11', paint.plum, 5),
  circle(79, 37, 5, paint.gold),
);

export const pin = (fill: string = paint.red, face: Markup = circle(50, 38, 14, paint.white)) =>
  join(path('M50 98C30 74 15 58 15 38a35 35 0 0 1 70 0c0 20-15 36-35 60Z', fill), face);

export const foldedMap = join(
  path('M6 54 35 45v40L6 94Z', paint.white),
  path('M35 45 65 54v40l-30-9Z', paint.petal),
  path('M65 54 94 45v40l-29 9Z', paint.white),
  dashed(line('M14 80q12-18 24-8t22 4 26-14', paint.rose, 2.5), '2 5'),
  place(pin(), 50, 37, 60),
);
