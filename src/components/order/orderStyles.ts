import { StyleSheet } from 'react-native';
import { Colors, CustomSpacing, FONT_SIZE, Layout, PAGE_MARGIN } from '@/theme';

export const orderStyles = StyleSheet.create({
  section: {
    gap: CustomSpacing(16),
    paddingVertical: CustomSpacing(24),
    paddingHorizontal: PAGE_MARGIN,
  },
  sheetBody: { gap: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN },
  blocks: { gap: CustomSpacing(16) },
  lines: { gap: CustomSpacing(4) },
  row: { ...Layout.flexRowCenter, gap: CustomSpacing(8) },
  ends: { ...Layout.flexRowBetween, gap: CustomSpacing(12) },
  shrink: { flexShrink: 1 },
  dimmed: { opacity: 0.5 },
  paragraph: { fontSize: FONT_SIZE.fontSize13, lineHeight: CustomSpacing(20) },
  note: { fontSize: FONT_SIZE.small, lineHeight: CustomSpacing(18) },
  caption: { fontSize: FONT_SIZE.fontSize11, lineHeight: CustomSpacing(16) },
  brand: {
    fontSize: FONT_SIZE.fontSize11,
    fontWeight: 'bold',
    letterSpacing: 0.5,
    textTransform: 'uppercase',
  },
  thumbnail: { width: CustomSpacing(40), height: CustomSpacing(40) },
  bold: { fontWeight: 'bold' },
  centred: { textAlign: 'center' },
  red: { color: Colors.BUTTON_RED },
  grey: { color: Colors.CHARCOAL_400 },
  wideButton: { paddingHorizontal: CustomSpacing(16) },
});
