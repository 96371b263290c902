import type * as Phone from './tapProps';

// A mouse makes no touches.
export const tapProps: typeof Phone.tapProps = (onTap) => ({
  onPointerDown: ({ nativeEvent: { pageX, pageY }, timeStamp: timestamp }) =>
    onTap({ pageX, pageY, timestamp }),
});
