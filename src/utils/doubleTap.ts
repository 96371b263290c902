import type { OnTap } from '@/platform/tapProps';

const LONGEST_MS = 300;
const LONGEST_WAY = 30;

let last = { x: 0, y: 0, at: 0 };
let isSecond = false;

/** Takes every touch on the app. */
export const noteTap: OnTap = ({ pageX: x, pageY: y }) => {
  const at = Date.now();
  isSecond = at - last.at < LONGEST_MS && Math.hypot(x - last.x, y - last.y) < LONGEST_WAY;
  last = { x, y, at };
};

/**
 * For what a double tap must not do twice, or what its first half can bring under the finger, such as an undo:
 * the second half is no press.
 */
export const unlessDoubleTap = (press: () => void) => () => {
  if (!isSecond) press();
};
