import { dimensions } from './metrics';

const DESIGN_WIDTH = 375;
// Past the widest phone, more room should show more, not the same things larger.
const WIDEST_PHONE = 480;
const DAMPING = 0.5;

const FACTOR = 1 + (Math.min(dimensions.screenWidth, WIDEST_PHONE) / DESIGN_WIDTH - 1) * DAMPING;

/** A size of the design, scaled to this screen at half the proportion of its width. */
export const CustomSpacing = (size: number) => size * FACTOR;

/** Free on either side of a page's content. */
export const PAGE_MARGIN = CustomSpacing(16);

export const CONTENT_WIDTH = dimensions.screenWidth - 2 * PAGE_MARGIN;
