import type { LucideIconData } from 'lucide-react-native';
import { paint } from '../../drawing/palette';
import { circle, join, type Markup, outlined, path, repeat, ring } from '../../drawing/shapes';
import * as glyphs from '../glyphs';
import { duotone, figure, motif, outline, roundel } from '../kinds';

const CHEVRON_BOX = '3 7 18 10';

const tab = (glyph: LucideIconData) => outline(glyph, paint.grey, 1.5);
const activeTab = (glyph: LucideIconData) => duotone(glyph, paint.red);

const flag = (field: Markup) => motif((fill) => join(field, ring(50, 50, 48, fill, 3)), paint.silver);

export const navigationIcons = {
  SHOP_BT_ICON: tab(glyphs.handbag),
  SHOP_BT_ACTIVE_ICON: activeTab(glyphs.handbag),
  REVIEW_BT_ICON: tab(glyphs.messageSquareHeart),
  REVIEW_BT_ACTIVE_ICON: activeTab(glyphs.messageSquareHeart),
  SCAN_BT_ICON: roundel(glyphs.scanLine, paint.red),
  NEWS_BT_ICON: tab(glyphs.newspaper),
  NEWS_BT_ACTIVE_ICON: activeTab(glyphs.newspaper),
  STORE_BT_ICON: tab(glyphs.store),
  STORE_BT_ACTIVE_ICON: activeTab(glyphs.store),
  PROFILE_BT_ICON: tab(glyphs.circleUserRound),
  PROFILE_BT_ACTIVE_ICON: activeTab(glyphs.circleUserRound),

  ARROW_BACK_ICON: outline(glyphs.arrowLeft, paint.ink, 1.7, '3 4 18 16'),
  BAG_ICON: outline(glyphs.handbag),
  BAG_V1_ICON: outline(glyphs.shoppingBag),
  NOTIFICATION_BOLD_ICON: outline(glyphs.bell),
  SEARCH_ICON: outline(glyphs.search),
  SEARCH_ICON_NEW: outline(glyphs.search),
  SIMPLE_SEARCH_ICON: outline(glyphs.search, paint.grey),
  QR_ICON: outline(glyphs.qrCode),
  GEAR_ICON: outline(glyphs.settings),
  ICON_NOTIF_SETTING_ICON: outline(glyphs.settings),
  LOVE_HEADER_ICON: outline(glyphs.heart, paint.ink, 1.7, '1 2.5 22 20'),
  REFRESH_ICON: outline(glyphs.rotateCw, paint.red, 2),
  REFRESH_ICON_BLACK: outline(glyphs.rotateCw, paint.ink, 2),
  THREE_DOTS_ICON: figure([15, 3], paint.ink, (fill) =>
    repeat(3, (index) => circle(1.5 + index * 6, 1.5, 1.5, fill)),
  ),
  THREE_DOTS_ICON_HEADER: outline(glyphs.ellipsisVertical, paint.ink, 1.8, '3 3 18 18'),
  CIRCLED_MORE_WITH_OUTLINE: outline(glyphs.circleEllipsis),
  ID_LANG_ICON: flag(join(circle(50, 50, 48, paint.white), path('M2 50a48 48 0 0 1 96 0Z', '#E0212F'))),
  VN_LANG_ICON: flag(
    join(
      circle(50, 50, 48, '#DA251D'),
      path('M50 20 57 41h22L61 54l7 21-18-13-18 13 7-21L21 41h22Z', '#FFE600'),
    ),
  ),

  HOME_MENU_POP_OVER: outline(glyphs.house),
  CATEGORY_MENU_POP_OVER: outline(glyphs.layoutGrid),
  BRANDS_MENU_POP_OVER: outline(glyphs.tag),
  WISHLIST_MENU_POP_OVER: outline(glyphs.heart),
  SHARE_MENU_POP_OVER: outline(glyphs.share2),

  BAG_MENU_PROFILE: duotone(glyphs.handbag),
  GET_MEMBER_MENU_PROFILE: duotone(glyphs.userRoundPlus),
  OUR_STORE_MENU_PROFILE: duotone(glyphs.store),
  SUPPORT_MENU_PROFILE: outline(glyphs.headset, paint.berry, 1.5),
  WISHLIST_MENU_PROFILE: duotone(glyphs.heart),

  CHEVRON_DOWN_ICON: outline(glyphs.chevronDown, paint.ink, 1.8, CHEVRON_BOX),
  CHEVRON_UP_ICON: outline(glyphs.chevronUp, paint.ink, 1.8, CHEVRON_BOX),
  CHEVRON_RIGHT_ICON: outline(glyphs.chevronRight, paint.ink, 1.8, '7 3 10 18'),
  SLIM_CHEVRON_DOWN: outline(glyphs.chevronDown, paint.ink, 1.2, CHEVRON_BOX),
  ARROW_DOWN: outline(glyphs.chevronDown),
  ICON_DOWN_ARROW: outline(glyphs.chevronDown),
  ARROW_CARROT_UP_ALT: outline(glyphs.chevronUp),
  ARROW_DOWN_FULL: motif((fill) => outlined(path('M18 34h64L50 70Z', fill), fill, 8), paint.ink),
  ARROW_LEFT: roundel(glyphs.chevronLeft, paint.blush, paint.red),
  ARROW_RIGHT: roundel(glyphs.chevronRight, paint.blush, paint.red),
};
