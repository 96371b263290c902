import { useFontFiles } from '@/platform/fonts';
import { FONT_FAMILY } from './typography';

const DM_SERIF = require('../assets/fonts/DMSerifDisplay-Regular.ttf');
const PLAYFAIR = require('../assets/fonts/PlayfairDisplay-SemiBold.ttf');

// No text uses the Brandon or Arial families, so no file stands behind them.
const FONT_FILES = {
  [FONT_FAMILY.LATO_LIGHT]: require('../assets/fonts/Lato-Light.ttf'),
  [FONT_FAMILY.LATO_REGULAR]: require('../assets/fonts/Lato-Regular.ttf'),
  [FONT_FAMILY.LATO_MEDIUM]: require('../assets/fonts/Lato-Medium.ttf'),
  [FONT_FAMILY.LATO_SEMIBOLD]: require('../assets/fonts/Lato-Semibold.ttf'),
  [FONT_FAMILY.LATO_BOLD]: require('../assets/fonts/Lato-Bold.ttf'),
  [FONT_FAMILY.LATO_ITALIC]: require('../assets/fonts/Lato-Italic.ttf'),
  [FONT_FAMILY.LATO_BOLD_ITALIC]: require('../assets/fonts/Lato-BoldItalic.ttf'),
  [FONT_FAMILY.DMSERIF_REGULAR]: DM_SERIF,
  [FONT_FAMILY.DM_SERIF_DISPLAY]: DM_SERIF,
  // DM Serif Display has no Vietnamese letters.
  [FONT_FAMILY.SVN_DMSERIF_REGULAR]: PLAYFAIR,
  [FONT_FAMILY.PLAYFAIR_DISPLAY]: PLAYFAIR,
  [FONT_FAMILY.LA_BELLE_AURORE]: require('../assets/fonts/LaBelleAurore-Regular.ttf'),
};

/** True once text can be drawn. */
export const useAppFonts = () => useFontFiles(FONT_FILES);
