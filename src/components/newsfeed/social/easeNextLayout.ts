import { LayoutAnimation, Platform } from 'react-native';

/** Eases the next change of layout, on iOS only. */
export function easeNextLayout() {
  if (Platform.OS === 'ios') LayoutAnimation.easeInEaseOut();
}
