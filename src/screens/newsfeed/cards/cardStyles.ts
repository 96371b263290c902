import { StyleSheet } from 'react-native';
import { Colors, CustomSpacing, dimensions } from '@/theme';

export const HALF_CARD_WIDTH = dimensions.screenWidth * 0.44;
export const WIDE_CARD_WIDTH = dimensions.screenWidth * 0.91;

export const cardStyles = StyleSheet.create({
  /** Two half cards to a row. */
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: CustomSpacing(12),
    alignSelf: 'center',
    width: Math.ceil(2 * HALF_CARD_WIDTH + CustomSpacing(12)) + 1,
  },
  raised: {
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.WHITE,
    boxShadow: `0 1px 4px ${Colors.BLACK_20}`,
  },
  top: { borderTopLeftRadius: CustomSpacing(8), borderTopRightRadius: CustomSpacing(8), overflow: 'hidden' },
  category: {
    fontSize: CustomSpacing(10),
    letterSpacing: 0.5,
    textTransform: 'uppercase',
    color: Colors.FLAMINGO_600,
  },
  title: { lineHeight: CustomSpacing(18), textTransform: 'capitalize' },
});
