import { StyleSheet } from 'react-native';
import { Colors, CustomSpacing, FONT_SIZE, PAGE_MARGIN } from '@/theme';

/** What the account forms and their sheets have in common. */
export const formStyles = StyleSheet.create({
  form: { gap: CustomSpacing(16), padding: CustomSpacing(16) },
  sheet: { gap: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN },
  card: {
    width: '95%',
    gap: CustomSpacing(16),
    padding: CustomSpacing(16),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.WHITE,
  },
  sideBySide: { flexDirection: 'row', gap: CustomSpacing(12) },
  paragraph: { color: Colors.BLACK_NEUTRAL_900, lineHeight: CustomSpacing(20) },
  centred: { color: Colors.BLACK_NEUTRAL_900, lineHeight: CustomSpacing(20), textAlign: 'center' },
  smallPrint: { color: Colors.BLACK_NEUTRAL_900, fontSize: FONT_SIZE.small, lineHeight: CustomSpacing(18) },
  hint: { marginTop: CustomSpacing(2), fontSize: FONT_SIZE.small },
  muted: { color: Colors.CHARCOAL_400 },
  red: { color: Colors.BUTTON_RED },
  green: { color: Colors.NOTIF_GREEN_2 },
});
