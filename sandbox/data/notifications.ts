/*
 * Builds a member's notifications anew on each call: one for the present state of each order, then
 * the news. The tables hold just which ids were seen and what members prefer, so ids must come out
 * the same each time; they are derived from order and state, or from member and title.
 * notificationsOf joins both kinds and adds the seen mark. A member without points gets the
 * welcome alone.
 */
import type { BannerLink } from '@/types/banner';
import type { Notification, NotificationPreferences, NotificationSubject } from '@/types/notification';
import { cycle, idOf } from '../kit/random';
import { table } from '../kit/state';
import { hoursAgo, inDays } from '../kit/time';
import { bannerPicture } from '../pictures/addresses';
import type { Account } from './accounts';
import { wording } from './cart/carts';
import type { MemberOrder } from './orders/buildOrder';
import { ordersOf } from './orders/orders';
import { pointsOf } from './points';
import {
  BRAND_CAMPAIGN_SLUG,
  CAMPAIGN_SLUG,
  toCampaign,
  toCategory,
  toPage,
  toPromotion,
} from './shopfront/links';

type Holder = Pick<Account, '_id' | 'market'>;
/**
 * The order matters: the pair is spread into wording after the market, Indonesian first.
 */
type Words = [id: string, vn: string];

/**
 * Keyed by the exact spelling of kivo_state; a state without an entry, or an order without a
 * state, gets OTHER_ORDER_NEWS.
 */
const ORDER_NEWS: Partial<Record<string, Words>> = {
  'Payment accepted': ['Pembayaran diterima', 'Đã nhận thanh toán'],
  Shipped: ['Pesanan sedang dikirim', 'Đơn hàng đang được giao'],
  Delivered: ['Pesanan telah sampai', 'Đơn hàng đã được giao'],
  Cancelled: ['Pesanan dibatalkan', 'Đơn hàng đã bị hủy'],
  refund: ['Pengembalian dana', 'Hoàn tiền'],
};

const OTHER_ORDER_NEWS: Words = ['Status pesanan diperbarui', 'Đơn hàng đã được cập nhật'];

/**
 * The picture is the first one of the first line, so an order without lines has none.
 */
function orderSummary(order: MemberOrder): NotificationSubject {
  const { _id, kivo_state, order_source, can_package_received_order, products = [] } = order;
  // Missing review marks become false, and an item of a pack without a product id of its own takes
  // the id of its line.
  return {
    _id,
    id: _id,
    kivo_state,
    order_source,
    can_package_received_order,
    can_track_order: kivo_state === 'Shipped',
    refund_request_status: order.refund_request_status,
    points_value: order.earned_point,
    product_image: products[0]?.images?.[0]?.url,
    products: products.map(({ pack_detail, ...line }) => ({
      ...line,
      is_reviewed: line.is_reviewed ?? false,
      pack_detail: pack_detail?.map((item) => ({
        ...item,
        id: item.product_id ?? line.id,
        is_reviewed: item.is_reviewed ?? false,
      })),
    })),
  };
}

/** One for the state that each order is in, so that a change of state arrives as news. */
const orderNotifications = (holder: Holder) =>
  ordersOf(holder).map(
    (order): Notification => ({
      _id: idOf(`notification ${order._id} ${order.kivo_state}`),
      notification_category: 'pesanan',
      verb: 'order',
      title_text: wording(holder.market, ...(ORDER_NEWS[order.kivo_state ?? ''] ?? OTHER_ORDER_NEWS)),
      content: `<p>${wording(holder.market, 'Pesanan', 'Đơn hàng')} <b>${order.reference_code}</b></p>`,
      created_at: order.created_at,
      object: orderSummary(order),
    }),
  );

type News = [
  category: Notification['notification_category'],
  verb: string,
  title: string,
  body: Words,
  link?: BannerLink,
];

const WELCOME: News = [
  'info',
  'user-register-success',
  'KIVO',
  ['Selamat datang! Akunmu sudah siap.', 'Chào mừng bạn! Tài khoản đã sẵn sàng.'],
];

/**
 * Position sets the age: news() makes the first entry 2 hours old and each next one 19 hours
 * older, so an entry put in front ages the rest. Event entries also pick their timer by position.
 * Titles must differ, since two alike would give one member the same id twice and share one seen
 * mark.
 */
const NEWS: News[] = [
  [
    'promo',
    'promo',
    'Glow Festival',
    ['Diskon hingga <b>50%</b> dimulai hari ini.', 'Giảm đến <b>50%</b> từ hôm nay.'],
    toCampaign(CAMPAIGN_SLUG),
  ],
  [
    'event',
    'event',
    'Lumivra Week',
    ['Kelas kecantikan gratis bersama Lumivra.', 'Lớp làm đẹp miễn phí cùng Lumivra.'],
    toCampaign(BRAND_CAMPAIGN_SLUG),
  ],
  [
    'info',
    'earn_points',
    'Kivo Points',
    ['Kamu mendapat <b>25 poin</b> dari review.', 'Bạn nhận được <b>25 điểm</b> từ đánh giá.'],
    toPage('kivo_lustrel_page'),
  ],
  [
    'beauty_trovia',
    'info',
    'Kivo Trovia is AVAILABLE now',
    ['Hadiah baru menunggu poinmu.', 'Quà mới đang chờ bạn đổi điểm.'],
    toPage('kivo_trovia'),
  ],
  [
    'promo',
    'promo',
    'Payday Party',
    ['Pakai kode <b>BEAUTY30</b> sekarang.', 'Dùng mã <b>BEAUTY30</b> ngay.'],
    toPromotion(),
  ],
  [
    'event',
    'event',
    'Skin Check',
    ['Cek kulit gratis di semua toko.', 'Soi da miễn phí tại mọi cửa hàng.'],
    toPage('our_stores'),
  ],
  [
    'info',
    'complete-bp',
    'Beauty Profile',
    ['Lengkapi profilmu untuk saran yang pas.', 'Hoàn thiện hồ sơ để nhận gợi ý phù hợp.'],
    toPage('profile_screen'),
  ],
  ...[
    'Serum',
    'Toner',
    'Sunscreen',
    'Lipstick',
    'Shampoo',
    'Foundation',
    'Essence',
    'Face Wash',
    'Face Cream',
    'Fragrance',
  ].map(
    (name): News => [
      'promo',
      'promo',
      `${name} Day`,
      [`Harga spesial untuk ${name} favoritmu.`, `Giá đặc biệt cho ${name} bạn yêu thích.`],
      toCategory(name),
    ],
  ),
  WELCOME,
];

/** A member who has earned no points yet has only just registered. */
const news = (holder: Holder) =>
  (pointsOf(holder) > 0 ? NEWS : [WELCOME]).map(
    ([notification_category, verb, title, body, more_info], index): Notification => ({
      _id: idOf(`notification ${holder._id} ${title}`),
      notification_category,
      verb,
      title_text: title,
      content: `<p>${wording(holder.market, ...body)}</p>`,
      created_at: hoursAgo(2 + index * 19),
      object: {
        more_info,
        image: verb === 'promo' || verb === 'event' ? bannerPicture({ title }) : undefined,
        event_timer: verb === 'event' ? inDays(cycle([-1, 2, 5], index)) : undefined,
      },
    }),
  );

export const seenNotifications = table<string>();

/**
 * The NEWS entry at index 6 is 116 hours old and still unseen, while index 7 at 135 hours is past
 * the 120. So the first seven entries start as new, and the ten category days and the welcome as
 * seen.
 */
const SEEN_AFTER_HOURS = 5 * 24;

export const notificationsOf = (holder: Holder) =>
  [...orderNotifications(holder), ...news(holder)].map((notification) => ({
    ...notification,
    id: notification._id,
    is_beauty_trovia: notification.notification_category === 'beauty_trovia',
    seen:
      seenNotifications.rows.includes(notification._id) ||
      (notification.created_at ?? '') < hoursAgo(SEEN_AFTER_HOURS),
  }));

const preferences = table<NotificationPreferences>();

/**
 * Reading can write: the first call for a member adds a row with the four kinds enabled, and later
 * calls find that row.
 */
export const preferencesOf = ({ _id }: Holder) =>
  preferences.find(({ user }) => user === _id) ??
  preferences.add({
    user: _id,
    enable_promo: true,
    enable_pesanan: true,
    enable_event: true,
    enable_info: true,
  });
