import type { ViewProps } from 'react-native';

/**
 * The time is that of the touch itself, however late a busy app hears of it. `count` is 2 for the second half of
 * a double tap, where the system counts.
 */
export type OnTap = (tap: { pageX: number; pageY: number; timestamp: number; count?: number }) => void;

/** Properties that make a view tell of each touch on it, and on the windows that are opened in it. */
export const tapProps = (onTap: OnTap): ViewProps => ({
  onTouchStart: ({ nativeEvent }) => onTap(nativeEvent),
});
