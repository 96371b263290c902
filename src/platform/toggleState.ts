import type { AccessibilityProps } from 'react-native';

/** Properties that make a screen reader tell whether a button, such as a filter's pill, is on. */
export const toggleState = (isOn?: boolean): AccessibilityProps => ({ 'aria-selected': isOn });
