import { StyleSheet } from 'react-native';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE } from '@/theme';

export const refundStyles = StyleSheet.create({
  sheetTitle: { fontSize: FONT_SIZE.regular, letterSpacing: 2 },
  head: { alignItems: 'center', gap: CustomSpacing(16), paddingVertical: CustomSpacing(16) },
  title: {
    textAlign: 'center',
    fontFamily: FONT_FAMILY.DM_SERIF_DISPLAY,
    fontSize: FONT_SIZE.xlarge,
    color: Colors.BLACK_NEUTRAL_900,
  },
});
