import { StyleSheet } from 'react-native';
import { Colors, CustomSpacing, FONT_FAMILY } from '@/theme';

export const paymentStyles = StyleSheet.create({
  blocks: { gap: CustomSpacing(20) },
  lines: { gap: CustomSpacing(8) },
  centredLines: { alignItems: 'center', gap: CustomSpacing(8) },
  paragraph: { lineHeight: CustomSpacing(20) },
  centred: { textAlign: 'center', lineHeight: CustomSpacing(20) },
  regular: { fontFamily: FONT_FAMILY.LATO_REGULAR },
  red: { color: Colors.BUTTON_RED },
  grey: { color: Colors.CHARCOAL_400 },
  pinkBox: {
    gap: CustomSpacing(4),
    padding: CustomSpacing(12),
    borderWidth: 1,
    borderRadius: CustomSpacing(4),
    borderColor: Colors.FLAMINGO_200,
    backgroundColor: Colors.ROSSIE_100,
  },
});
