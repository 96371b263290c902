/*
 * Turns a table of rows into the navigation menu of a market. The order of the rows gives the
 * positions, from 0, and the page name serves as screen name, link target and source of the id, so
 * it must be unique.
 */
import type { NavigationMenu } from '@/types/home';
import { idOf } from '../../kit/random';
import { categoryTile } from '../../pictures/addresses';
import type { Shape } from '../../pictures/shapes';
import type { Market } from '../accounts';
import { wording } from '../cart/carts';
import { toPage } from './links';

/**
 * The last entry is spread over the finished menu and can replace its defaults. The deleted Event
 * row is still returned, with its mark set.
 */
const ROWS: [id: string, vn: string, page: string, icon: Shape, rest?: Partial<NavigationMenu>][] = [
  ['Pesanan Saya', 'Đơn hàng', 'my_orders', 'box', { is_featured: true, is_default: true }],
  ['Wishlist', 'Yêu thích', 'collection', 'lipstick', { is_default: true }],
  ['Promo', 'Khuyến mãi', 'promotion_landing_page', 'sachet'],
  ['E-Gift Card', 'Thẻ quà tặng', 'egift', 'card'],
  ['Toko Kami', 'Cửa hàng', 'our_stores', 'perfume'],
  ['Tulis Review', 'Viết đánh giá', 'write_review', 'brush', { is_default: true }],
  ['Ajak Teman', 'Mời bạn bè', 'get_member', 'compact', { is_for_login_only: true }],
  ['Pusat Bantuan', 'Trợ giúp', 'help_center', 'jar'],
  ['Event', 'Sự kiện', 'event', 'palette', { is_deleted: true }],
];

export const navigationMenus = (market: Market) =>
  ROWS.map(([id, vn, page, shape, rest], position): NavigationMenu => {
    // Hues advance by 40 and wrap at 360: position 0 gives 335, position 1 gives 375 and so 15.
    // Nine rows use up the circle; a tenth would repeat the first hue.
    const icon = categoryTile(shape, (335 + position * 40) % 360);
    return {
      _id: idOf(`menu ${page}`),
      name: wording(market, id, vn),
      screen_name: page,
      more_info: toPage(page),
      icon,
      image: { mobile: icon },
      position,
      is_active_in_tavrine: true,
      ...rest,
    };
  });
