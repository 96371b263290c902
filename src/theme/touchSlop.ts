import { CustomSpacing } from './spacing';

const FINGER = 44;

/**
 * The `hitSlop` that gives a control of this drawn size, in design units, about 44 points to touch. Of the `gap` to
 * the controls beside it, it takes its half.
 */
export function touchSlop(width: number, height = width, gap = Number.POSITIVE_INFINITY) {
  const across = Math.max(0, Math.min(FINGER - CustomSpacing(width), CustomSpacing(gap)) / 2);
  const down = Math.max(0, (FINGER - CustomSpacing(height)) / 2);
  return { left: across, right: across, top: down, bottom: down };
}
