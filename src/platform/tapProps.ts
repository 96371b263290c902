import type { GestureResponderEvent, ViewProps } from 'react-native';

/** The time is that of the touch itself, however late a busy app hears of it. */
export type OnTap = (
  tap: Pick<GestureResponderEvent['nativeEvent'], 'pageX' | 'pageY' | 'timestamp'>,
) => void;

/** Properties that make a view tell of each touch on it, and on the windows that are opened in it. */
export const tapProps = (onTap: OnTap): ViewProps => ({
  onTouchStart: ({ nativeEvent }) => onTap(nativeEvent),
});
