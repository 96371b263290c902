import { StyleSheet } from 'react-native';
import { Colors } from './colors';
import { CustomSpacing } from './spacing';
import { FONT_FAMILY, FONT_SIZE } from './typography';

export const theme = {
  fontFamily: {
    base: {
      light: FONT_FAMILY.LATO_LIGHT,
      regular: FONT_FAMILY.LATO_REGULAR,
      medium: FONT_FAMILY.LATO_MEDIUM,
      semibold: FONT_FAMILY.LATO_SEMIBOLD,
      bold: FONT_FAMILY.LATO_BOLD,
    },
    decorative: {
      light: FONT_FAMILY.LATO_REGULAR,
      regular: FONT_FAMILY.LATO_REGULAR,
      medium: FONT_FAMILY.LATO_MEDIUM,
      bold: FONT_FAMILY.LATO_BOLD,
    },
    alternative: { regular: FONT_FAMILY.ARIAL_REGULAR, bold: FONT_FAMILY.ARIAL_BOLD },
    dmSherif: { regular: FONT_FAMILY.DMSERIF_REGULAR },
  },
  fontSize: {
    regular: FONT_SIZE.regular,
    medium: FONT_SIZE.fontSize18,
    secondary: FONT_SIZE.small,
    xlarge: FONT_SIZE.xlarge,
    xxxlarge: FONT_SIZE.huge,
    body: FONT_SIZE.regular,
    title: FONT_SIZE.large,
    tabLabel: FONT_SIZE.xs,
    ratingLabel: FONT_SIZE.medium,
    ratingCount: FONT_SIZE.xs,
    textBadge: FONT_SIZE.xxs,
  },
  colors: {
    textColor: Colors.CHARCOAL_700,
    titleColor: Colors.FLAMINGO,
    inactiveTab: Colors.CHARCOAL_300,
    activeTab: Colors.FLAMINGO_700,
    filterTab: Colors.BLACK_NEUTRAL_900,
    ratingLabel: Colors.BLACK,
    buttonLabel: Colors.FLAMINGO_600,
    ratingCount: Colors.CHARCOAL_400,
    decorativeBadge: Colors.BUTTON_RED,
    buttonLabelPrimary: Colors.WHITE,
    decorativeLight: Colors.BLACK_THIN,
  },
  screenInset: CustomSpacing(16),
  borderWidth: { default: StyleSheet.hairlineWidth, 0: 0, 1: 1, 2: CustomSpacing(2), 4: CustomSpacing(4) },
  fontWeight: { normal: 400, bold: 700 },
} as const;

export type Theme = typeof theme;
