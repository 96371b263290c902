import { CustomSpacing } from './spacing';

const FINGER = 44;

/** The `hitSlop` that gives a control of this drawn size, in design units, about 44 points to touch. */
export function touchSlop(width: number, height = width) {
  const across = Math.max(0, (FINGER - CustomSpacing(width)) / 2);
  const down = Math.max(0, (FINGER - CustomSpacing(height)) / 2);
  return { left: across, right: across, top: down, bottom: down };
}
