import type { OnTap } from './tapProps';

// A mouse makes no touches, and of each tap a browser makes a press of the mouse.
export const tapProps = (onTap: OnTap) => ({
  onMouseDown: ({ pageX, pageY, timeStamp: timestamp, detail: count }: MouseEvent) =>
    onTap({ pageX, pageY, timestamp, count }),
});
