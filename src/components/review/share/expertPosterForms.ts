import type { ImageRequireSource, ImageStyle } from 'react-native';
import { images, svgIcons } from '@/assets';
import { CustomSpacing, dimensions, FONT_SIZE } from '@/theme';

type Side = 'left' | 'right';

function ornament(
  source: ImageRequireSource,
  [width, height]: [number, number],
  top: number,
  side: Side,
  offset: number,
) {
  const style: ImageStyle = {
    position: 'absolute',
    width: CustomSpacing(width),
    height: CustomSpacing(height),
    top: CustomSpacing(top),
    [side]: offset,
  };
  return { key: top, source, style };
}

const glow = (top: number, side: Side, shareOfWidth: number) =>
  ornament(images.GLOW_SHINE, [54.66, 57.42], top, side, shareOfWidth * dimensions.screenWidth);

const pinkStar = (size: number, top: number, side: Side, offset: number) =>
  ornament(images.STAR_PINK, [size, size], top, side, CustomSpacing(offset));

const yellowStar = (size: [number, number], top: number, right: number) =>
  ornament(images.STAR_YELLOW, size, top, 'right', CustomSpacing(right));

/** The measures of an expert's poster: the tall one, and the short one that a chat shows uncropped. */
export const EXPERT_POSTER_FORMS = {
  standard: {
    frame: { height: CustomSpacing(681), paddingTop: CustomSpacing(73) },
    art: { xml: svgIcons.EXPERT_SHARE_REVIEW_1, width: 339, height: 511 },
    artPlace: { top: 38 },
    card: { width: CustomSpacing(269), marginTop: CustomSpacing(22) },
    productBox: { width: CustomSpacing(245) },
    message: { width: '75%', marginTop: CustomSpacing(18), fontSize: FONT_SIZE.medium },
    ornaments: [
      glow(340, 'right', 0.8),
      glow(165, 'left', 0.79),
      pinkStar(15, 509, 'right', 30),
      pinkStar(13, 438, 'left', 30),
      pinkStar(13, 207, 'left', 30),
      pinkStar(15, 62, 'left', 76),
      yellowStar([15, 18], 88, 55),
      yellowStar([15, 18], 299, 24),
      yellowStar([15, 17], 531, 161),
    ],
  },
  whatsapp: {
    frame: { height: CustomSpacing(488), paddingTop: CustomSpacing(12) },
    art: { xml: svgIcons.EXPERT_REVIEW_SHARE_BACKGROUND, width: 351, height: 511 },
    artPlace: { top: CustomSpacing(2) },
    card: { marginTop: CustomSpacing(14) },
    productBox: undefined,
    message: { width: '70%', marginTop: CustomSpacing(6), fontSize: FONT_SIZE.fontSize13 },
    ornaments: [
      glow(250, 'right', 0.83),
      glow(144, 'left', 0.82),
      pinkStar(13, 194, 'left', 25),
      yellowStar([13, 13], 299, 20),
    ],
  },
} as const;
