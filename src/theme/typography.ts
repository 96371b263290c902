import { Platform } from 'react-native';
import { CustomSpacing } from './spacing';

const named = (ios: string, android: string) => (Platform.OS === 'ios' ? ios : android);

export const FONT_FAMILY = {
  LATO_LIGHT: 'Lato-Light',
  LATO_REGULAR: 'Lato-Regular',
  LATO_MEDIUM: 'Lato-Medium',
  LATO_SEMIBOLD: named('Lato-Semibold', 'LatoSemibold'),
  LATO_BOLD: 'Lato-Bold',
  LATO_BOLD_ITALIC: 'Lato-BoldItalic',
  LATO_ITALIC: 'Lato-Italic',
  SVN_BRANDON_BLACK: 'SVN-Brandon Text Black',
  SVN_BRANDON_BOLD: named('SVN-BrandonTextBold', 'SVN-BrandonText-Bold'),
  SVN_BRANDON_LIGHT: named('SVN-BrandonTextLight', 'SVN-BrandonText-Light'),
  SVN_BRANDON_REGULAR: 'SVN-BrandonText',
  SVN_BRANDON_MEDIUM: named('SVN-BrandonTextMedium', 'SVN-BrandonText-Medium'),
  BRANDONTEXT_SVN_BLACK: named('SVN-BrandonTextBlack', 'SVN-BrandonText-Black'),
  BRANDONTEXT_SVN_BOLD: named('SVN-BrandonTextBold', 'SVN-BrandonText-Bold'),
  BRANDONTEXT_SVN_LIGHT: named('SVN-BrandonTextLight', 'SVN-BrandonText-Light'),
  BRANDONTEXT_SVN_MEDIUM: named('SVN-BrandonTextMedium', 'SVN-BrandonText-Medium'),
  BRANDONTEXT_SVN_REGULAR: 'SVN-BrandonText',
  BRANDONTEXT_SVN_THIN: named('SVN-BrandonTextThin', 'SVN-BrandonText-Thin'),
  ARIAL_REGULAR: 'Arial',
  ARIAL_BOLD: 'Arial Bold',
  DMSERIF_REGULAR: 'DMSerifDisplay-Regular',
  SVN_DMSERIF_REGULAR: named('SVN-DMSerifDisplay', 'SVN-DM Serif Display Regular'),
  DM_SERIF_DISPLAY: 'DM Serif Display',
  PLAYFAIR_DISPLAY: 'Playfair Display',
  LA_BELLE_AURORE: 'La Belle Aurore',
} as const;

export const FONT_SIZE = {
  huge: CustomSpacing(30),
  xlarge: CustomSpacing(24),
  large: CustomSpacing(20),
  fontSize18: CustomSpacing(18),
  medium: CustomSpacing(16),
  regular: CustomSpacing(14),
  fontSize13: CustomSpacing(13),
  small: CustomSpacing(12),
  fontSize11: CustomSpacing(11),
  xs: CustomSpacing(10),
  fontSize9: CustomSpacing(9),
  xxs: CustomSpacing(8),
} as const;

export const TEXT_SIZE = {
  huge: { fontSize: FONT_SIZE.huge },
  xlarge: { fontSize: FONT_SIZE.xlarge },
  large: { fontSize: FONT_SIZE.large },
  fontSize18: { fontSize: FONT_SIZE.fontSize18 },
  medium: { fontSize: FONT_SIZE.medium },
  regular: { fontSize: FONT_SIZE.regular },
  fontSize13: { fontSize: FONT_SIZE.fontSize13 },
  small: { fontSize: FONT_SIZE.small },
  xs: { fontSize: FONT_SIZE.xs },
  xxs: { fontSize: FONT_SIZE.xxs },
} as const;
