import { images } from '../images/registry';
import { actionIcons } from './tables/actions';
import { backdropIcons } from './tables/backdrops';
import { brandIcons } from './tables/brand';
import { communityIcons } from './tables/community';
import { controlIcons } from './tables/controls';
import { decorationIcons } from './tables/decorations';
import { illustrationIcons } from './tables/illustrations';
import { navigationIcons } from './tables/navigation';
import { noticeIcons } from './tables/notices';
import { partnerIcons } from './tables/partners';
import { shopIcons } from './tables/shop';
import { tierIcons } from './tables/tiers';

export const drawings = {
  ...actionIcons,
  ...backdropIcons,
  ...brandIcons,
  ...communityIcons,
  ...controlIcons,
  ...decorationIcons,
  ...illustrationIcons,
  ...navigationIcons,
  ...noticeIcons,
  ...partnerIcons,
  ...shopIcons,
};

/** The name of one drawing; the tier maps and the default product picture are not among them. */
export type IconName = keyof typeof drawings;

export const svgIcons = { ...drawings, ...tierIcons, DEFAULT_PRODUCT: images.DEFAULT_PRODUCT };
