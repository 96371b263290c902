/*
 * Assembles the banners of the home and its neighbouring pages for one market as a single flat
 * list. Tables of rows supply the repeated banners, and the rest are written out one by one. The
 * location string tells where a banner belongs, and several may share one. Texts are picked from
 * an Indonesian and a Vietnamese form at the call, whereas the links in the tables are built once,
 * when the module loads, and serve both markets.
 */
import type { BannerLink } from '@/types/banner';
import { type BannerDesign, bannerClip, bannerPicture } from '../../pictures/addresses';
import type { Market } from '../accounts';
import { wording } from '../cart/carts';
import { type BrandName, makerNamed } from '../catalog/brands';
import { storesOf } from '../offlineStores';
import { pictureBanner, textBanner } from './banners';
import {
  BRAND_CAMPAIGN_SLUG,
  CAMPAIGN_SLUG,
  toBrand,
  toCampaign,
  toCategory,
  toPage,
  toPromoCategory,
  toPromotion,
} from './links';

/**
 * The order of the entries matters, since rowsAt and the search bar texts take them by position.
 * The two subtitles are both strings, so the compiler would not notice them being swapped.
 */
type Row = [
  title: string,
  id: string,
  vn: string,
  hue: number,
  link: BannerLink,
  shapes?: BannerDesign['shapes'],
];

/**
 * The first three rows also become the search bar texts, which take their labels by index: Glow
 * Festival gets "new", Payday Party "sale" and Lumivra Week "brand". Moving a row into or within
 * the first three therefore changes its label, and the label list must grow if more rows are to be
 * used.
 */
const CAROUSEL: Row[] = [
  [
    'Glow Festival',
    'Diskon hingga 50% + hadiah',
    'Giảm đến 50% kèm quà tặng',
    338,
    toCampaign(CAMPAIGN_SLUG),
    ['tube', 'dropper', 'jar'],
  ],
  [
    'Payday Party',
    'Voucher ekstra setiap hari',
    'Thêm voucher mỗi ngày',
    268,
    toPromotion(),
    ['lipstick', 'perfume', 'compact'],
  ],
  [
    'Lumivra Week',
    'Kulit bercahaya ala Korea',
    'Làn da căng bóng chuẩn Hàn',
    218,
    toCampaign(BRAND_CAMPAIGN_SLUG),
    ['pump', 'dropper'],
  ],
  [
    'Sun Safe',
    'Sunscreen untuk setiap kulit',
    'Chống nắng cho mọi làn da',
    22,
    toCategory('Sunscreen'),
    ['spray', 'tube', 'bottle'],
  ],
  [
    'Glow Week',
    'Pilihan untuk kulit kusam',
    'Dành cho làn da xỉn màu',
    190,
    toPromoCategory(),
    ['sachet', 'dropper', 'jar'],
  ],
];

/**
 * These rows share one size, 800 by 200, given where they are placed. A different size for one of
 * them would need a banner of its own.
 */
const SECONDARY: Row[] = [
  [
    'Store Pickup',
    'Pesan di aplikasi, ambil di toko',
    'Đặt trên ứng dụng, nhận tại cửa hàng',
    195,
    toPage('our_stores'),
    ['box'],
  ],
  ['E-Gift Card', 'Hadiah yang selalu pas', 'Món quà luôn vừa ý', 325, toPage('egift'), ['card']],
];

/**
 * The percentages are plain text in both languages and are not worked out from catalog prices, so
 * changing a price leaves them as they are. A row's link opens the whole category.
 */
const DEALS: Row[] = [
  ['Serum', 'Hemat 30%', 'Giảm 30%', 345, toCategory('Serum'), ['dropper']],
  ['Lipstick', 'Hemat 25%', 'Giảm 25%', 5, toCategory('Lipstick'), ['lipstick']],
  ['Toner', 'Hemat 20%', 'Giảm 20%', 205, toCategory('Toner'), ['bottle']],
  ['Shampoo', 'Hemat 15%', 'Giảm 15%', 140, toCategory('Shampoo'), ['pump']],
];

/**
 * A name here gives the title, the hue and the link, so adding a brand takes one entry. The type
 * limits the list to brands the catalog knows.
 */
const EXCLUSIVE_BRANDS: BrandName[] = ['Rouge Ondelle', 'Hanbyeori', 'Maison Verlaude', 'Yukihada Lab'];

/**
 * Shared by the top and bottom ribbons, which are too flat for drawings; the empty list leaves the
 * shapes out.
 */
const RIBBON = { width: 1074, height: 81, shapes: [] };

/**
 * Size is spread last and so wins over a row's own hue or shapes if it names them. The carousel
 * uses it to pass more than measures: the deep colouring and the button text come in the same way.
 */
const rowsAt = (market: Market, location: string, rows: Row[], size?: Partial<BannerDesign>) =>
  rows.map(([title, id, vn, hue, link, shapes]) =>
    pictureBanner(location, { title, subtitle: wording(market, id, vn), hue, shapes, ...size }, link),
  );

/**
 * Two pictures told apart by their type: a backdrop 900 high and the lettering, 440 by 70, as a
 * separate image. Neither depends on the market, hence no parameter.
 */
const flashSaleTheme = () =>
  textBanner('regular_flashsale_theme', 'Flash Sale', {
    images: [
      {
        type: 'banner_link_apps',
        url: bannerPicture({ title: '', hue: 345, isDeep: true, height: 900, shapes: [] }),
      },
      {
        type: 'banner_link_apps_title',
        url: bannerPicture({ title: 'Flash Sale', width: 440, height: 70, isDeep: true, isLettering: true }),
      },
    ],
  });

/** The banners of the home and of the pages it leads to. */
export function homeBanners(market: Market) {
  const say = (id: string, vn: string) => wording(market, id, vn);
  // The look shared by the carousel and the pop-ups, including the translated button text. It
  // depends on the market and so can't sit beside the constants above.
  const poster = { isDeep: true, action: say('Belanja sekarang', 'Mua ngay') };
  // Takes over the poster look, so a change there reaches the pop-ups too. Both pop-ups spread it
  // last, after their title and hue, which it doesn't contain.
  const popUp = { width: 600, height: 930, radius: 32, ...poster };
  // Store banners refer to stores by id alone. Skin Check lists all of the market's stores, Scent
  // Bar the first two, or fewer if the market has fewer.
  const stores = storesOf(market).map(({ _id }) => ({ id: _id }));
  // Some location strings are repeated elsewhere and must change together: isServed withholds
  // popup_banner and floating_icon_apps while overlays are switched off, and the countdown on the
  // payday page links to see_more_flash_sale_banner as its page type. Banners that share a
  // location, such as the two pop-ups, keep the order given here.
  return [
    ...rowsAt(market, 'home', CAROUSEL, { width: 750, height: 524, ...poster }),
    textBanner('home', 'Velours Signature', { images: [{ type: 'mobile_web', url: bannerClip() }] }),
    ...rowsAt(market, 'home_secondary_banner', SECONDARY, { width: 800, height: 200 }),
    ...rowsAt(market, 'daily_deals', DEALS, { width: 420, height: 280 }),
    ...EXCLUSIVE_BRANDS.map((title) =>
      pictureBanner(
        'tavrine_exclusive',
        {
          title,
          subtitle: say('Hanya di Tavrine', 'Chỉ có tại Tavrine'),
          hue: makerNamed(title).hue,
          width: 710,
          height: 400,
        },
        toBrand(title),
      ),
    ),
    pictureBanner(
      'top_banners',
      {
        title: say('Gratis ongkir dengan kode FREESHIP', 'Miễn phí vận chuyển với mã FREESHIP'),
        hue: 340,
        isDeep: true,
        ...RIBBON,
      },
      toPage('promotion_landing_page'),
    ),
    pictureBanner(
      'bottom_ribbon_banner',
      { title: say('100% produk asli dan terdaftar', '100% sản phẩm chính hãng'), hue: 345, ...RIBBON },
      toPage('best_seller'),
    ),
    pictureBanner(
      'brand_launch',
      {
        title: 'Bamboo Breeze',
        subtitle: say('Segar dari Korea', 'Tươi mát từ Hàn Quốc'),
        hue: 160,
        height: 250,
      },
      {
        ...toBrand('Dewloom'),
        header: `<p><strong>${say('Baru mendarat!', 'Vừa ra mắt!')}</strong></p>`,
        background_colors_tavrine: ['#E3F6F2'],
      },
      {
        description: say(
          '<div>Dewloom</div>kini hadir di Tavrine',
          '<div>Dewloom</div>đã có mặt tại Tavrine',
        ),
      },
    ),
    pictureBanner(
      'popup_banner',
      {
        title: 'Glow Festival',
        subtitle: say('Diskon hingga 50%', 'Giảm đến 50%'),
        hue: 338,
        ...popUp,
      },
      toCampaign(CAMPAIGN_SLUG),
    ),
    pictureBanner(
      'popup_banner',
      { title: 'Payday Party', subtitle: 'BEAUTY30', hue: 268, ...popUp },
      toPromotion(),
    ),
    pictureBanner(
      'floating_icon_apps',
      {
        title: 'Deals',
        hue: 345,
        width: 200,
        height: 200,
        radius: 100,
        isDeep: true,
        shapes: ['lipstick', 'jar'],
      },
      toPage('promotion_landing_page'),
    ),
    flashSaleTheme(),
    textBanner('emergency_anouncement', 'Delivery notice', {
      description: `<p>${say('Pesanan sedang ramai! Pengiriman ke luar Jawa dapat terlambat 1-2 hari dari perkiraan.', 'Đơn hàng đang rất đông! Giao hàng ngoại tỉnh có thể chậm 1-2 ngày so với dự kiến.')}</p>`,
    }),
    textBanner('home_secondary_banner_title', 'News', {
      rich_text: `<p><strong>${say('Yang baru di KIVO', 'Có gì mới tại KIVO')}</strong></p>`,
    }),
    ...CAROUSEL.slice(0, 3).map(([title, , , , link], index) =>
      textBanner('searchbar_promo_text', title, {
        more_info: { ...link, search_label: ['new', 'sale', 'brand'][index], name: title },
      }),
    ),
    textBanner('checkout_delivery_text', 'Delivery', {
      more_info: { header: `<p><b>${say('Pengiriman cepat', 'Giao hàng nhanh')}</b></p>` },
      description: `<p>${say('Pesanan sebelum pukul 15.00 dikirim <b>hari ini</b>', 'Đơn đặt trước 15:00 được gửi trong <b>hôm nay</b>')}</p>`,
    }),
    pictureBanner('see_more_flash_sale_banner', {
      title: 'Flash Sale',
      subtitle: say('Stok terbatas', 'Số lượng có hạn'),
      hue: 345,
      width: 800,
      height: 300,
    }),
    pictureBanner(
      'my_kivo_functional_banner',
      {
        title: 'Beauty Trovia',
        subtitle: say('Tukar poinmu', 'Đổi điểm của bạn'),
        hue: 285,
        width: 800,
        height: 240,
      },
      toPage('kivo_trovia'),
    ),
    pictureBanner(
      'offline_store_page',
      { title: 'Skin Check', subtitle: say('Gratis di toko', 'Miễn phí tại cửa hàng'), hue: 190 },
      toCategory('Skin Care'),
      { stores },
    ),
    pictureBanner(
      'offline_store_page',
      {
        title: 'Scent Bar',
        subtitle: say('Temukan wangimu', 'Tìm mùi hương của bạn'),
        hue: 275,
        shapes: ['perfume'],
      },
      toBrand('Maison Verlaude'),
      { stores: stores.slice(0, 2) },
    ),
  ];
}
