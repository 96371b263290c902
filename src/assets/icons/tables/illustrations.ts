import {
  bell,
  bubble,
  envelope,
  magnifier,
  members,
  notebook,
  pencil,
  phone,
  photo,
  qrCode,
  shield,
  silhouette,
  viewfinder,
} from '../../drawing/community';
import { jar, lipstick, perfume, serum, tube, vanity } from '../../drawing/cosmetics';
import {
  cross,
  disc,
  exclamation,
  hands,
  heart,
  plus,
  questionMark,
  star,
  sticker,
  tick,
} from '../../drawing/ornaments';
import { paint } from '../../drawing/palette';
import { scene } from '../../drawing/scene';
import { circle, ellipse, join, line, type Markup, place, rect, repeat } from '../../drawing/shapes';
import {
  bag,
  bankCard,
  coin,
  foldedMap,
  fullBag,
  gift,
  parcel,
  pin,
  scooter,
  shopFront,
  ticket,
  truck,
  wallet,
} from '../../drawing/shopping';
import { createIcon } from '../createIcon';
import { figure, illustration, motif } from '../kinds';

const done = sticker(tick, paint.green);
const failed = sticker(cross, paint.red);
const warning = sticker(exclamation, paint.orange);
const unknown = sticker(questionMark, paint.berry);
const waiting = sticker(hands, paint.bronze);
const more = sticker(plus, paint.berry);
const searching = place(magnifier, 45, 40, 150);
const writing = place(pencil, 45, 15, 190, 35);
const reward = place(coin(), 50, 50, 115);

const sadBag = bag(
  join(
    circle(40, 62, 3, paint.white),
    circle(60, 62, 3, paint.white),
    line('M41 79q9-9 18 0', paint.white, 3.5),
  ),
);
const lostSearch = join(magnifier, place(questionMark(paint.berry), 43, 43, 58));
const member = disc(silhouette(paint.white), paint.pink);
const friends = join(
  place(members.auburn, 72, 58, 62),
  circle(32, 44, 36, paint.white),
  place(members.longHair, 32, 44, 66),
);
const quietChat = bubble(
  paint.rose,
  repeat(3, (index) => circle(30 + index * 20, 44, 5.5, paint.white)),
);
const collection = join(
  place(rect(14, 14, 72, 72, paint.pink, 10), 46, 48, 100, -10),
  rect(18, 16, 72, 72, paint.white, 10),
  place(vanity, 54, 50, 66),
);

/** A wide illustration: the subject between two groups of products. */
const panorama = (subject: Markup, corner: Markup) =>
  figure([245, 131], paint.blush, (fill) =>
    join(
      ellipse(122, 112, 112, 14, fill),
      place(scene(fill, subject, corner), 122, 64, 126),
      place(tube, 26, 86, 54, -10),
      place(jar, 50, 99, 36),
      place(lipstick, 196, 94, 44),
      place(serum, 220, 85, 58, 8),
    ),
  );

const standing = (subject: Markup, size = 60) =>
  motif((fill) => join(circle(50, 50, 46, fill), place(subject, 50, 50, 84)), paint.blush, size);

export const illustrationIcons = {
  EMPTY_PLACEHOLDER_SEARCH: illustration(lostSearch),
  API_ERROR_NOT_FOUND: illustration(parcel, warning),
  CONTENT_NOT_FOUND: illustration(notebook, searching),
  QUERY_NOT_FOUND: illustration(foldedMap, searching),
  NOT_FOUND_ICON: illustration(vanity, searching),
  NO_ORDER_FOUND: illustration(parcel, unknown),
  NO_IMAGE_REVIEW: illustration(photo, unknown),
  NO_TRUSTED_REVIEW: illustration(bubble(paint.rose), unknown),
  STORES_NOT_FOUND_ICON: illustration(shopFront, unknown),
  EMPTY_STORE_SEARCH: illustration(shopFront, searching),
  EMPTY_BAG: illustration(sadBag),
  EMPTY_VOUCHER: illustration(ticket(), unknown),
  EMPTY_WISHLIST_ICON: illustration(place(heart(paint.rose), 50, 52, 88), more),
  LIKE_PAGE_EMPTY: illustration(quietChat),
  NEWSFEED_NO_RESULT: illustration(photo, searching),
  PROFILE_EMPTY_STATE_ICON: illustration(notebook, writing),
  ICON_USER_PROFILE_NO_RESULT: illustration(place(member, 50, 50, 88), searching),
  SEARCH_NO_COUNTRY_FOUND: illustration(foldedMap, unknown),
  ICON_BRAND_NOT_FOUND: illustration(perfume, searching),
  KIVO_TROVIA_EMPTY_ICON: illustration(gift, unknown),
  REQUEST_FAILED_ICON: illustration(notebook, failed),
  WHOOPS_BG: panorama(lostSearch, warning),
  SHIELD_SPAM: illustration(shield(paint.rose, exclamation(paint.white))),

  ICON_NOTIF_EMPTY_STATE: illustration(bell),
  EMAIL_NEWSLETTER: illustration(envelope),
  SMS_SENT: illustration(envelope, done),

  ALLOW_LOCATION_MODAL_ILLUSTRATION: illustration(foldedMap),
  ENABLE_LOCATION_ICON: illustration(phone(place(pin(), 50, 50, 40)), done),
  ICON_DELETEADDRESS: illustration(foldedMap, failed),
  LOCATION_ACCESS: illustration(foldedMap),
  WELCOME_TAVRINE_STORE: illustration(shopFront, place(bag(), 50, 50, 130)),
  SCAN_PRODUCT_POPUP: standing(join(viewfinder(paint.berry), place(serum, 50, 50, 76))),

  CARD_ISSUE_ICON: illustration(bankCard, warning),
  PROCESSING_PAYMENT: illustration(bankCard, waiting),
  WAITING_PAYMENT: illustration(wallet, waiting),
  DEFAULT_WAITING_PAYMENT_ICON: illustration(wallet, waiting),
  REFUND_PROCESSING_ICON: illustration(wallet, waiting),
  REFUND_SUCCESS: illustration(wallet, done),
  REMAINING_PAYMENT_VOUCHER: illustration(ticket(), reward),
  SHOPPING_COMPLETE_IOCN: panorama(fullBag, done),
  SHOPPING_FAILED_ICON: panorama(sadBag, failed),
  BANNER_NOTE_AVAILABILITY: standing(vanity),

  GOSEND_STEP_1: illustration(phone(place(qrCode(paint.plum), 50, 50, 40)), done),
  GOSEND_STEP_2: illustration(phone(join(place(parcel, 50, 42, 34), rect(32, 68, 36, 11, paint.red, 5.5)))),
  GOSEND_STEP_3: illustration(foldedMap, place(parcel, 50, 50, 130)),
  GOSEND_STEP_4: illustration(notebook, warning),
  GOSEND_STEP_5: illustration(scooter),

  LETS_REVIEW: illustration(
    join(place(members.longHair, 42, 60, 84), place(bubble(paint.white), 86, 16, 52)),
    place(lipstick, 50, 30, 150, 14),
  ),
  USER_REVIEW_BANNER: createIcon({
    size: [52, 44],
    color: paint.rose,
    viewBox: '4 14 92 78',
    draw: (fill) => bubble(fill),
  }),
  COLLECTION_CREATED: illustration(collection, done),
  COMPLETE_BEAUTY_PROFILE: illustration(members.longHair, done),

  NOTEBOOK_PEN_ICON: illustration(notebook, writing),
  NOTEBOOK_SUCCESS_ICON: illustration(notebook, done),
  NOTEBOOK_DESCRIPTION: illustration(notebook, place(star(paint.gold), 50, 50, 120)),
  BAG_WITH_STARS: illustration(bag(), reward),
  GIFT_HEART_ICON: standing(gift),
  TRUCK_HEART_ICON: standing(truck),
  UPGRADE_VOUCHER: standing(ticket()),
  BG_ICON_VOUCHER_LOGIN_VN: standing(gift, 35),
  KP_GIFT_REWARD_ICON: illustration(gift, reward),
  REDEEM_SUCCESS_ICON: illustration(gift, done),
  TROVIA_PICK_BEAUTIES: illustration(vanity),
  TROVIA_SHOPPING_BAG: illustration(fullBag),
  TROVIA_CHECKOUT: illustration(wallet, reward),
  GET_MEMBER_INVITE_FRIENDS_ICON: illustration(friends, more),
  GET_MEMBER_REGISTRATION_AND_VERIFICATION_ICON: illustration(phone(place(member, 50, 46, 34)), done),
  GET_MEMBER_INVITE_FRIENDS_BONUS_ICON: illustration(gift, reward),
};
