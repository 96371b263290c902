import type { View } from 'react-native';

/** Tells the height of a view that is just being mounted, before its first frame. */
export const measureHeight = (view: View, tell: (height: number) => void) =>
  view.measure((_x, _y, _width, height) => tell(height));
