import type { MixedStyleDeclaration, MixedStyleRecord } from '@native-html/render';
import { Colors, FONT_FAMILY, theme } from '@/theme';

export const BASE_STYLE: MixedStyleDeclaration = {
  fontFamily: FONT_FAMILY.LATO_REGULAR,
  fontSize: theme.fontSize.body,
  color: Colors.BLACK_NEUTRAL_900,
};

// Weight and slant come from the font file, as they do in `Text`.
const BOLD: MixedStyleDeclaration = { fontFamily: FONT_FAMILY.LATO_BOLD, fontWeight: 'normal' };
const ITALIC: MixedStyleDeclaration = { fontFamily: FONT_FAMILY.LATO_ITALIC, fontStyle: 'normal' };

const TAG_STYLES: MixedStyleRecord = {
  ...Object.fromEntries(['b', 'strong', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'th'].map((tag) => [tag, BOLD])),
  em: ITALIC,
  i: ITALIC,
  p: { marginTop: 0, marginBottom: 0 },
  a: { color: Colors.BUTTON_RED, textDecorationColor: Colors.BUTTON_RED },
};

/** The caller's styles, laid tag by tag over the app's own. */
export const withOwnTagStyles = (given: MixedStyleRecord = {}): MixedStyleRecord =>
  Object.fromEntries(
    Object.keys({ ...TAG_STYLES, ...given }).map((tag) => [tag, { ...TAG_STYLES[tag], ...given[tag] }]),
  );

export const withBoldFace = (inlineStyle: string) =>
  inlineStyle.replace(/font-weight:\s*(bold(er)?|[6-9]00)/i, `font-family:${FONT_FAMILY.LATO_BOLD}`);
