import type { GestureResponderEvent, ViewProps } from 'react-native';

export type OnTap = (point: Pick<GestureResponderEvent['nativeEvent'], 'pageX' | 'pageY'>) => void;

/** Properties that make a view tell of each touch on it, and on the windows that are opened in it. */
export const tapProps = (onTap: OnTap): ViewProps => ({
  onTouchStart: ({ nativeEvent }) => onTap(nativeEvent),
});
