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
 * For a press outside a window and for an undo: the second half of a double tap must not take back what the
 * first half has done.
 */
export const unlessDoubleTap = (takeBack: () => void) => () => {
  if (!isSecond) takeBack();
};
