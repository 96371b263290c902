import type { TextProps } from 'react-native';

/** Properties that make a text report the lines it was laid out in. */
export const watchLines = (
  onLines: (lines: string[]) => void,
): Pick<TextProps, 'onTextLayout' | 'onLayout'> => ({
  onTextLayout: ({ nativeEvent }) => onLines(nativeEvent.lines.map(({ text }) => text)),
});
