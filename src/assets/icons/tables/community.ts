import { disc, plus, rosette, star, tick } from '../../drawing/ornaments';
import { paint } from '../../drawing/palette';
import { circle, fittedLettering, join, line, moved, path, place, rect, repeat } from '../../drawing/shapes';
import { createIcon } from '../createIcon';
import * as glyphs from '../glyphs';
import { duotone, figure, motif, outline, roundel, solid, strokes, token } from '../kinds';

const MOUTHS = { yes: 'M32 60q18 20 36 0', no: 'M34 71q16-16 32 0', maybe: 'M35 68 65 62' };

const face = (answer: keyof typeof MOUTHS, color: string, features: string) =>
  motif(
    (fill) =>
      disc(
        join(circle(35, 40, 6, features), circle(65, 40, 6, features), line(MOUTHS[answer], features, 6)),
        fill,
      ),
    color,
  );

const quotes = (fill: string) =>
  repeat(2, (index) =>
    moved(index * 46, 0, 1, path('M8 60C8 38 18 24 38 18l4 9Q28 33 27 44a18 18 0 1 1-19 16Z', fill)),
  );

const expertSeal = (color: string) =>
  motif((fill) => join(rosette(fill), place(tick(paint.white), 50, 50, 86)), color);

const expertBadge = (title: string) =>
  figure([110, 20], paint.ink, (fill) =>
    join(
      rect(0, 0, 110, 20, fill, 10),
      place(join(rosette(paint.pink), tick(paint.ink)), 11, 10, 13),
      moved(19, 3.5, 1, fittedLettering(title, [86, 13], paint.white)),
    ),
  );

export const communityIcons = {
  STAR_FILL_ICON: motif(star, paint.pink),
  STAR_GREY_ICON: motif(star, paint.silver),
  STAR_FILL_WHITE_ICON: motif(star, paint.white),
  CUSTOM_STAR_ICON: motif(star, paint.rose),
  OUTLINE_STAR: outline(glyphs.star, paint.pink),
  SMILE_COLORED: face('yes', paint.gold, paint.plum),
  SMILE_GRAY: face('yes', paint.cloud, paint.grey),
  SAD_COLORED: face('no', paint.pink, paint.plum),
  SAD_GRAY: face('no', paint.cloud, paint.grey),
  EMOT_MAYBE_COLORED: face('maybe', paint.peach, paint.plum),
  EMOT_MAYBE_GRAY: face('maybe', paint.cloud, paint.grey),

  LIKE_LOVE_ICON: outline(glyphs.heart, paint.grey),
  LIKE_LOVE_WHITE_ICON: createIcon({
    size: [24, 24],
    color: paint.grey,
    viewBox: '1 1 22 22',
    draw: (fill) => strokes(glyphs.heart, fill, 1.5, paint.white),
  }),
  LOVE_LIKED_ICON: solid(glyphs.heart, paint.red),
  LIKE_THUMBS_ICON: outline(glyphs.thumbsUp, paint.grey),
  LIKE_THUMBS_COLORED_ICON: solid(glyphs.thumbsUp, paint.pink),
  USER_FAVOURITE: duotone(glyphs.heart),
  REPURCHASE_ICON: outline(glyphs.repeat, paint.pink, 2),
  COMMENT_ICON: outline(glyphs.messageCircle, paint.grey),
  REPLY_ICON: outline(glyphs.reply, paint.grey),
  REPORT_ICON: outline(glyphs.flag, paint.grey),
  REPORT_LIGHT_ICON: outline(glyphs.flag, paint.grey, 1.4),
  REPORT_PINK_ICON: outline(glyphs.flag, paint.red),
  BLOCK_ICON: outline(glyphs.ban, paint.red),
  QUOTE_ICON: motif(quotes, paint.petal),
  QUOTATION_MARK: motif(quotes, paint.pink),

  ADD_REVIEW: roundel(glyphs.handbag, paint.red),
  ADD_COLLECTION: token(plus, paint.red),
  ADD_COLLECTION_ICON: duotone(glyphs.folderHeart),
  ADD_NEW_COLLECTION: outline(glyphs.folderPlus, paint.red),
  ARTICLES_ICON: duotone(glyphs.newspaper),
  VIDEO_PLAY_ICON: duotone(glyphs.squarePlay),
  STAR_CHAT: duotone(glyphs.messageSquareHeart),
  CHAT_STAR_ICON: roundel(glyphs.messageSquareHeart, paint.blush, paint.berry),
  FILL_BEAUTY_PROFILE_ICON: roundel(glyphs.userRoundPen, paint.blush, paint.berry),

  BAG_ICON_BG: roundel(glyphs.handbag, paint.rose),
  EXPERT_REVIEW_BADGE: expertBadge('EXPERT REVIEW'),
  EXPERT_REVIEW_VN_BADGE: expertBadge('CHUYÊN GIA'),
  EXPERT_REVIEW_FILTER_BADGE: expertSeal(paint.grey),
  EXPERT_REVIEW_FILTER_BADGE_ACTIVE: expertSeal(paint.berry),
};
