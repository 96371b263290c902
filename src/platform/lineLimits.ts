import type { TextStyle } from 'react-native';

/** A phone already ignores the line limit of a text that stands inside another, and ends a long placeholder in dots. */
export function limitLinesAsOnPhones() {}

/** What a text with that line limit needs to be cut only where its lines end. */
export const lineLimitStyle = (_lines: number | undefined): TextStyle | undefined => undefined;
