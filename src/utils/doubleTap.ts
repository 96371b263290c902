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

/** Whether the newest touch is the second half of a double tap, which may have hit what the first half has opened. */
export const isDoubleTap = () => isSecond;
