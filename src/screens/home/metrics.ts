import { CustomSpacing } from '@/theme';

/** Each block keeps this above itself, so that one that hides leaves no gap. */
export const BLOCK_GAP = CustomSpacing(24);

/** The tab bar lies over the end of the home. */
export const TAB_BAR_SPACE = CustomSpacing(110);
