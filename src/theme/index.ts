export { Colors } from './colors';
export { Layout } from './layout';
export { appId, dimensions, phoneType, SIXTEEN_NINE_SCREEN_HEIGHT, safeAreaHeight } from './metrics';
export { CONTENT_WIDTH, CustomSpacing, PAGE_MARGIN } from './spacing';
export { ThemeProvider, useTheme } from './ThemeProvider';
export { theme } from './theme';
export { touchSlop } from './touchSlop';
export { FONT_FAMILY, FONT_SIZE, TEXT_SIZE } from './typography';
export { useAppFonts } from './useAppFonts';
