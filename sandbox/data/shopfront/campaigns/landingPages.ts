/*
 * Builds the campaign pages that banners lead to, together with the tabs that the home page
 * shares. glowFestival and lumivraWeek link to each other through slug constants. tabSection and
 * tabContents have to be used as a pair, the one as a section and the other as the last argument
 * of campaign. Product lists are chosen per market and cut to a fixed count by the pickers.
 * landingPages gathers the results, including a page without sections.
 */
import type { SectionBanner } from '@/types/campaign';
import { bannerPicture } from '../../../pictures/addresses';
import type { Market } from '../../accounts';
import { wording } from '../../cart/carts';
import { knownProduct } from '../../catalog/products';
import {
  BRAND_CAMPAIGN_SLUG,
  CAMPAIGN_SLUG,
  EMPTY_CAMPAIGN_SLUG,
  toBrand,
  toCampaign,
  toCategory,
  toPage,
  toPromotion,
} from '../links';
import { mostOrdered, ofBrand, onSale } from '../picks';
import {
  banner,
  bannerSection,
  bestOf,
  brandBanner,
  brandRail,
  campaign,
  categoryBanner,
  categorySection,
  MANUAL_VIDEOS,
  productBanners,
  productSection,
  section,
  slidingBanner,
  tabBanner,
  voucherBanners,
  WIDE,
} from './sections';

/**
 * Takes a finished text, so callers choose the wording for the market first.
 */
const bold = (text: string) => `<p><strong>${text}</strong></p>`;

/**
 * Handed straight to map below, which also passes an index and the array. Both are ignored now,
 * but a second parameter added here would receive the index.
 */
const popupPicture = (title: string) => ({
  image: { mobile: bannerPicture({ title, width: 600, height: 800 }) },
});

/**
 * Gives one banner for each form of popup. Neither has a link, so undefined stands in the link's
 * place and the popup data follows in the third argument.
 */
function popupBanners(market: Market): SectionBanner[] {
  // The product is looked up in the given market, so the popup's name and id belong to that
  // market's product.
  const { id, name } = knownProduct('serum', market);
  const size = { width: 500, height: 360 };
  // The two forms differ in shape: under single, data is one picture object with a product list
  // beside it, while under multiple it is an array of pictures, here three, one per step.
  return [
    banner({ title: 'Star Product', hue: 340, ...size }, undefined, {
      popup: { single: { is_active: true, data: popupPicture(name), products: [{ id }] } },
    }),
    banner({ title: 'Glow in 3 Steps', hue: 190, ...size }, undefined, {
      popup: {
        multiple: { is_active: true, data: ['1. Cleanse', '2. Treat', '3. Protect'].map(popupPicture) },
      },
    }),
  ];
}

/**
 * The order of names must match the keys of tabContents: "Skin Care" is tab-1, "Makeup" tab-2 and
 * "Hair Care" tab-3. The index passed on counts from 0, while those keys count from 1. Hues are
 * 340, 390 and 440, handed over without wrapping at 360.
 */
export const tabSection = () =>
  bannerSection(
    'Tabs',
    'tab',
    ['Skin Care', 'Makeup', 'Hair Care'].map((name, index) => tabBanner(name, 340 + index * 50, index)),
    { column: { mobile: 3 } },
  );

/**
 * Each tab shows a different mix of blocks: a banner with a product slider, products by category,
 * and a brand slider with videos. The keys tie the contents to the tabs, so a tab added to
 * tabSection needs an entry here. The home page and the festival page each call this function and
 * get objects of their own.
 */
export const tabContents = (market: Market) => ({
  'tab-1': [
    bannerSection('Skin Banner', 'main', [
      banner({ title: 'Skin Care', hue: 340, height: 260 }, toCategory('Skin Care')),
    ]),
    productSection('Skin Picks', 'Skin Care', bestOf(market, 'Skin Care', 14), { is_product_slider: true }),
  ],
  'tab-2': [
    categorySection('Makeup Picks', 'Makeup', [
      ['Lipstick', bestOf(market, 'Lipstick', 8)],
      ['Foundation', bestOf(market, 'Foundation', 6)],
    ]),
  ],
  'tab-3': [
    bannerSection('Hair Brands', 'product-sliding', [slidingBanner(market, 'Fenn & Willa')]),
    section('Hair Video', 'none', 'video-manual', { video_manual: MANUAL_VIDEOS }),
  ],
});

/** Shows every kind of block that a campaign page can draw. */
function glowFestival(market: Market) {
  // Only visible texts go through this helper. Section names such as "Opening" stay the same in
  // both markets.
  const say = (id: string, vn: string) => wording(market, id, vn);
  // A sold-out product is among the four on purpose of coverage: the row then shows that state
  // beside a discounted product and one with shades.
  const stars = (['serum', 'shades', 'discounted', 'soldOut'] as const).map((name) =>
    knownProduct(name, market),
  );
  // Sections appear in the order given. The article and video sections carry just a title, whereas
  // the tutorial brings its videos along. The tab section in the middle depends on the tabContents
  // passed at the end, so remove or keep both together. Brand banners spread WIDE into their
  // options so that the handmade "Brand Week" banner has the same size as its neighbours.
  return campaign(
    CAMPAIGN_SLUG,
    'Glow Festival',
    [
      bannerSection('Opening', 'main', [
        banner(
          { title: 'Glow Festival', subtitle: say('Diskon hingga 50%', 'Giảm đến 50%'), hue: 338 },
          toPage('see_more_flash_sale_banner'),
        ),
      ]),
      bannerSection('Vouchers', 'voucher', voucherBanners(market)),
      bannerSection(
        'Highlights',
        'hero',
        [
          banner({ title: 'Lumivra Week', hue: 12 }, toCampaign(BRAND_CAMPAIGN_SLUG)),
          banner({ title: 'Payday Party', hue: 268 }, toPromotion()),
        ],
        { is_slider: true, title_section_display: bold(say('Sorotan minggu ini', 'Nổi bật tuần này')) },
      ),
      bannerSection(
        'Categories',
        'dynamic-column',
        ['Serum', 'Sunscreen', 'Lipstick'].map((name) => categoryBanner(name)),
        {
          column: { mobile: 3 },
          title_section_display: bold(say('Pilihan untuk {{firstname}}', 'Dành cho {{firstname}}')),
        },
      ),
      bannerSection('Tips', 'dynamic-column', popupBanners(market), { column: { mobile: 2 } }),
      productBanners('Stars', bold(say('Bintang festival', 'Ngôi sao lễ hội')), stars),
      productSection('Top Deals', say('Diskon terbaik', 'Ưu đãi tốt nhất'), mostOrdered(onSale(market), 24), {
        is_product_slider: true,
      }),
      tabSection(),
      brandRail(market, 'Brand Focus', 'Hanbyeori', 12),
      bannerSection('Brand Stories', 'product-sliding', [
        slidingBanner(market, 'Rouge Ondelle'),
        slidingBanner(market, 'Yukihada Lab'),
      ]),
      categorySection('By Category', say('Belanja per kategori', 'Mua theo ngành hàng'), [
        ['Skin Care', bestOf(market, 'Skin Care', 30), true],
        ['Makeup', bestOf(market, 'Makeup', 24)],
        ['Fragrance', bestOf(market, 'Fragrance', 8)],
      ]),
      bannerSection(
        'Curation',
        'curation',
        [
          ...(['Solvaire', 'Dewloom', 'Cerisette'] as const).map((name) => brandBanner(name, WIDE)),
          banner({ title: 'Brand Week', hue: 12, ...WIDE }, toCampaign(BRAND_CAMPAIGN_SLUG)),
        ],
        { column: { mobile: 2 } },
      ),
      bannerSection('Journal', 'article', [
        banner({ title: 'Beauty Journal', hue: 30, height: 200 }, toPage('review_screen_home')),
      ]),
      section('Articles', 'none', 'article', { title_section_display: say('Baca juga', 'Đọc thêm') }),
      section('Videos', 'none', 'video', { title_section_display: say('Tonton', 'Xem ngay') }),
      section('Tutorial', 'none', 'video-manual', {
        title_section_display: 'Tutorial',
        video_manual: MANUAL_VIDEOS,
      }),
    ],
    tabContents(market),
  );
}

/**
 * Has no tab section and therefore passes no tab contents. Its last banner leads back to the
 * festival page, which links here in turn.
 */
const lumivraWeek = (market: Market) =>
  campaign(BRAND_CAMPAIGN_SLUG, 'Lumivra Week', [
    bannerSection('Opening', 'hero', [banner({ title: 'Lumivra Week', hue: 12 }, toBrand('Lumivra'))]),
    productSection('Top Deals', 'Lumivra', mostOrdered(ofBrand(market, 'Lumivra'), 16)),
    bannerSection('More', 'main', [
      banner({ title: 'Glow Festival', hue: 338, height: 240 }, toCampaign(CAMPAIGN_SLUG)),
    ]),
  ]);

/**
 * The last page exists but has an empty section list, so looking it up succeeds and gives a page
 * with nothing on it, which differs from an unknown slug. Slugs must be unique, since a lookup
 * takes the first match.
 */
export const landingPages = (market: Market) => [
  glowFestival(market),
  lumivraWeek(market),
  campaign(EMPTY_CAMPAIGN_SLUG, 'Coming Soon', []),
];
