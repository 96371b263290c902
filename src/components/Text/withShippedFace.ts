import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { FONT_FAMILY } from '@/theme';
import { isVietnam } from '@/utils/session';

const { LATO_BOLD, LATO_BOLD_ITALIC, LATO_ITALIC, LATO_MEDIUM, LATO_REGULAR, LATO_SEMIBOLD } = FONT_FAMILY;

const HEAVIER_FACES: Record<string, string> = {
  500: LATO_MEDIUM,
  600: LATO_SEMIBOLD,
  700: LATO_BOLD,
  800: LATO_BOLD,
  900: LATO_BOLD,
  medium: LATO_MEDIUM,
  semibold: LATO_SEMIBOLD,
  bold: LATO_BOLD,
};

const WITHOUT_VIETNAMESE = new Set<string>([
  FONT_FAMILY.DMSERIF_REGULAR,
  FONT_FAMILY.DM_SERIF_DISPLAY,
  FONT_FAMILY.LA_BELLE_AURORE,
]);

function faceOf({ fontFamily = LATO_REGULAR, fontWeight = 'normal', fontStyle }: TextStyle) {
  if (WITHOUT_VIETNAMESE.has(fontFamily) && isVietnam()) return FONT_FAMILY.SVN_DMSERIF_REGULAR;
  if (!fontFamily.startsWith('Lato')) return fontFamily;

  const upright = fontFamily === LATO_BOLD ? LATO_BOLD : (HEAVIER_FACES[fontWeight] ?? fontFamily);
  if (fontStyle !== 'italic' && fontFamily !== LATO_ITALIC) return upright;
  return upright === LATO_BOLD ? LATO_BOLD_ITALIC : LATO_ITALIC;
}

/**
 * Turns weight and slant into the font file that has them. Each file is a family of its own, so
 * Android would answer "bold" with its system face, and a browser by smearing the letters.
 */
export function withShippedFace(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  const flat = StyleSheet.flatten(style);
  const { fontWeight, fontStyle, ...rest } = flat;
  const fontFamily = faceOf(flat);
  // As a rule there is nothing to turn, and a browser draws registered styles faster than a new one.
  const isShipped = fontFamily === flat.fontFamily && !fontWeight && !fontStyle;
  return isShipped ? style : { ...rest, fontFamily };
}
