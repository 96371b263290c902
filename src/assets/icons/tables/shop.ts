import { TIERS, tierMedal } from '../../drawing/brand';
import { jar, lipstick, perfume, serum } from '../../drawing/cosmetics';
import { bolt, cross, disc, exclamation, heart, percent, sparkle, tick } from '../../drawing/ornaments';
import { paint } from '../../drawing/palette';
import { join, lettering, type Markup, place, rect, ring } from '../../drawing/shapes';
import { gift, pin, ticket } from '../../drawing/shopping';
import { createIcon } from '../createIcon';
import * as glyphs from '../glyphs';
import { duotone, figure, motif, outline, roundel, solid, token } from '../kinds';

const menuTile = (subject: Markup) =>
  motif((fill) => join(rect(0, 0, 100, 100, fill, 30), place(subject, 50, 50, 72)), paint.blush, 48);

const noFee = (currency: string) =>
  motif((fill) => join(ring(50, 50, 45, fill, 8), lettering(currency, 50, 49, 48, fill)), paint.grey);

const marker = (color: string) => motif((fill) => pin(fill), color);

const oneMore = motif((fill) => disc(lettering('+1', 49, 50, 52, paint.white), fill), paint.rose);

export const shopIcons = {
  ADD_TO_CART: outline(glyphs.handbag, paint.white, 2),
  ADD_TO_BAG_ICON: roundel(glyphs.handbag, paint.red),
  INACTIVE_ADD_TO_BAG: roundel(glyphs.handbag, paint.silver),
  ADDED_TO_BAG_ICON: token(tick, paint.green),
  BAG_SMILE_ICON: duotone(glyphs.shoppingBag),
  CHECKMARK_VERIFY: duotone(glyphs.badgeCheck),
  FIRE_ICON: roundel(glyphs.flame, paint.red),
  FIRE_ICON_NO_BG: solid(glyphs.flame, paint.white, '4 2 16 21'),
  FLASH_SALE: motif(bolt, paint.red),
  PO_ICON_BADGE: motif((fill) => disc(lettering('PO', 50, 50, 46, paint.white), fill), paint.berry),
  PREORDER_ICON: outline(glyphs.calendarClock, paint.red),
  BEST_SELLER_DEFAULT: outline(glyphs.image),

  MENU_SHOP_BY_CAT: menuTile(join(place(lipstick, 26, 52, 88), place(jar, 68, 63, 66))),
  MENU_SHOP_BY_BRAND: menuTile(perfume),
  MENU_VESSA_DEALS: menuTile(place(ticket(), 50, 50, 104, -14)),
  MENU_NEW_ARRIVAL: menuTile(join(place(serum, 44, 50, 100), place(sparkle(paint.gold), 82, 24, 34))),
  MENU_BEST_SELLER: menuTile(tierMedal({ ...TIERS.KIVO, color: paint.rose, deep: paint.berry })),
  MENU_GIFTCARD: menuTile(gift),
  PROMOTIONS_MENU: duotone(glyphs.badgePercent),
  NEW_ARRIVALS_MENU: duotone(glyphs.sparkles),
  BEST_SELLER_MENU: duotone(glyphs.award),
  GIFT_CARD_MENU: duotone(glyphs.gift),
  FILTER_CATEGORIES_ICON: duotone(glyphs.layoutGrid),
  FILTER_BRANDS_ICON: duotone(glyphs.tag),

  VOUCHER_ICON: createIcon({ size: [24, 16], color: paint.red, viewBox: '2 20 96 60', draw: ticket }),
  VOUCHER_KIVO_LUSTREL: motif(ticket, paint.rose),
  DISCOUNT_RIBBON_ICON: duotone(glyphs.badgePercent),
  GIFT_ICON: duotone(glyphs.gift),
  PLUS_ONE_ICON: oneMore,
  PROMO_BUY_1_GET_1: oneMore,
  PROMO_GIFT_ICON: roundel(glyphs.gift, paint.rose),
  PROMO_EXTRA_ICON: token(percent, paint.rose),
  FREE_SHIPPING_ICON: roundel(glyphs.truck, paint.rose),
  LOVE_PERCENT_ICON: motif((fill) => join(heart(fill), place(percent(paint.white), 50, 47, 68)), paint.rose),

  ORDER_CREATED: duotone(glyphs.creditCard),
  IN_PROGRESS: duotone(glyphs.parcel),
  SHIPPED: duotone(glyphs.truck),
  READY_TO_PICKUP: duotone(glyphs.store),
  RETURN_ICON: duotone(glyphs.banknote),
  ACTIVITY_ICON: outline(glyphs.gift, paint.red, 2),
  ICON_DRIVER_PINK: outline(glyphs.motorbike, paint.rose),
  TRACK_ORDER_TRUCK: outline(glyphs.truck, paint.rose, 1.8, '1 3 22 18'),
  TRUCK_SHIPPING_ICON: duotone(glyphs.truck),
  TRUCK_E_GIFT_ICON: duotone(glyphs.mail),
  SELF_PICKUP: outline(glyphs.store, paint.red, 2),

  CC_ICON: figure([36, 24], paint.silver, (fill) =>
    join(
      rect(0, 0, 36, 24, fill, 3),
      rect(0, 4, 36, 5, paint.ink),
      rect(3, 12, 30, 8, paint.white, 1),
      lettering('123', 26, 16, 7, paint.red),
    ),
  ),
  DEFAULT_PAYMENT_METHOD_ICON: duotone(glyphs.creditCard),
  SECURE_PAYMENT_ICON: outline(glyphs.shieldCheck, paint.green),
  RP_NO_FEE_ICON: noFee('Rp'),
  VN_NO_FEE_ICON: noFee('đ'),
  RP_RUFUND_ICON: roundel(glyphs.handCoins, paint.blush, paint.berry),

  STORE: duotone(glyphs.store),
  STORE_PICKUP_ICON: duotone(glyphs.store),
  STORE_LOCATION_ICON: outline(glyphs.mapPin, paint.grey),
  STORE_LOCATIION_PINPOINT_ICON: marker(paint.red),
  STOCK_IN_STORE_BADGE: outline(glyphs.store, paint.berry),
  AVAILABLE_STOCK_BADGE: token(tick, paint.green),
  LOW_IN_STOCK_BADGE: token(exclamation, paint.orange),
  OUT_OF_STOCK_BADGE: token(cross, paint.grey),
  LOCATION: outline(glyphs.mapPin, paint.red),
  LOCATION_ICON: marker(paint.grey),
  LOCATION_PINPOINT_ICON: outline(glyphs.mapPin, paint.red),
  LOCATION_PINPOINT_FILLED_ICON: marker(paint.red),
  ICON_SHIPPINGLOCATION: marker(paint.red),
  ICON_INACTIVESHIPPINGLOCATION: outline(glyphs.mapPinOff, paint.grey),
  PINPOINT_TAVRINE_ICON: motif((fill) => pin(fill, place(heart(paint.white), 50, 40, 34)), paint.red),
};
