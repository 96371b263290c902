import type { ScrollViewProps } from 'react-native';

/** Properties that make a list tell of each drag that the user begins on it. */
export const dragStartProps = (onDrag: () => void): Pick<ScrollViewProps, 'onScrollBeginDrag'> => ({
  onScrollBeginDrag: onDrag,
});
