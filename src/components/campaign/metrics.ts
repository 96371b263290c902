import { CustomSpacing, dimensions } from '@/theme';

export const PAGE_MARGIN = CustomSpacing(16);

export const CONTENT_WIDTH = dimensions.screenWidth - 2 * PAGE_MARGIN;
