import type { OnTap } from '@/platform/tapProps';

const LONGEST_MS = 300;
const LONGEST_WAY = 30;
/** Between a touch and its press. A key or a screen reader presses without a touch. */
const LONGEST_PRESS_MS = 1000;

let last = { x: 0, y: 0, at: -Infinity };
let secondAt = -Infinity;

/** Takes every touch on the app. */
export const noteTap: OnTap = ({ pageX: x, pageY: y, timestamp: at, count }) => {
  const isClose = at - last.at < LONGEST_MS && Math.hypot(x - last.x, y - last.y) < LONGEST_WAY;
  const isSecond = count === undefined ? isClose : count > 1;
  secondAt = isSecond ? performance.now() : -Infinity;
  last = { x, y, at };
};

/**
 * Ignores the second half of a double tap: for what must not be done twice, and for what the first half can bring under
 * the finger, such as an undo.
 */
export const unlessDoubleTap = (press: () => void) => () => {
  if (performance.now() - secondAt > LONGEST_PRESS_MS) press();
};
