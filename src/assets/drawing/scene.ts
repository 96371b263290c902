import { sparkle } from './ornaments';
import { paint } from './palette';
import { circle, join, type Markup, path, place } from './shapes';

const BLOB = 'M52 4c24-1 45 17 45 44 0 29-18 49-47 48C23 95 3 78 3 52 3 24 26 5 52 4Z';

/** The frame of every illustration: a subject on a soft blob among sparkles, with an optional corner mark. */
export const scene = (backdrop: string, subject: Markup, corner?: Markup) =>
  join(
    path(BLOB, backdrop),
    place(sparkle(paint.gold), 88, 15, 13),
    place(sparkle(paint.pink), 9, 26, 9),
    circle(14, 84, 2.2, paint.pink),
    circle(76, 6, 1.5, paint.pink),
    place(subject, 50, 50, 66),
    corner ? place(corner, 76, 73, 25) : '',
  );
