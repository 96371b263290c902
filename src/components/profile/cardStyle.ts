import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';

/** The raised white card of a profile page's blocks. */
export const PROFILE_CARD = {
  marginHorizontal: PAGE_MARGIN,
  marginBottom: CustomSpacing(16),
  padding: CustomSpacing(12),
  borderRadius: CustomSpacing(8),
  backgroundColor: Colors.WHITE,
  boxShadow: `0 1px 4px ${Colors.BLACK_20}`,
};
