/*
 * Assembles the home page campaign of one market as an ordered list of sections, followed by the
 * contents of its tabs. Small local helpers choose the wording for the market and wrap headings,
 * while the shared section builders do the rest. tabSection and tabContents come from the landing
 * pages and belong together: the first draws the tabs, the second fills them.
 */
import type { SectionTitle } from '@/types/campaign';
import type { Market } from '../../accounts';
import { wording } from '../../cart/carts';
import { knownProduct } from '../../catalog/products';
import { BRAND_CAMPAIGN_SLUG, CAMPAIGN_SLUG, toCampaign, toPage, toPromotion } from '../links';
import { refsOf, valuePacks } from '../picks';
import { tabContents, tabSection } from './landingPages';
import {
  banner,
  bannerSection,
  brandBanner,
  campaign,
  categoryBanner,
  productBanners,
  section,
  slidingBanner,
  voucherBanners,
  WIDE,
} from './sections';

export function homePage(market: Market) {
  // Binds the market, so the calls below pass only the Indonesian and the Vietnamese text, in that
  // order.
  const say = (id: string, vn: string) => wording(market, id, vn);
  const bold = (id: string, vn: string) => `<p><strong>${say(id, vn)}</strong></p>`;
  // Makes a section that consists of a heading only. The type string is used three times: as the
  // first and third argument of section and as the key that holds the heading. For
  // "homepage_flashsale_title" the heading therefore lies in a one-item list under a property of
  // that same name.
  const titled = (type: string, id: string, vn: string) => {
    const heading: SectionTitle = {
      header_type: 'text',
      header_text: bold(id, vn),
    };
    return section(type, 'none', type, { [type]: [heading] });
  };
  // At most eight packs, or fewer if the market has fewer. The same list goes into the banner and
  // into the section's own product field below, so both show the same packs.
  const packs = refsOf(valuePacks(market).slice(0, 8));
  // The constant assertion keeps the literal names, which plain strings would lose, for the typed
  // parameter of knownProduct.
  const favourites = (['serum', 'discounted', 'shades', 'discountedByAmount'] as const).map((name) =>
    knownProduct(name, market),
  );

  // The array order is the order of the sections. The {{firstname}} marks are left in the texts as
  // they are, as nothing here fills them in. Campaign links use the same slug constants that the
  // landing pages are built with, so a renamed slug keeps working. categoryBanner is called
  // through an arrow function because it takes further parameters, and a bare map would hand it
  // the index as the second.
  return campaign(
    'tavrine_homepage',
    'Home',
    [
      titled('homepage_flashsale_title', 'Flash Sale hari ini', 'Flash Sale hôm nay'),
      bannerSection(
        'Categories',
        'dynamic-column',
        ['Serum', 'Sunscreen', 'Lipstick', 'Toner', 'Shampoo', 'Fragrance'].map((name) =>
          categoryBanner(name),
        ),
        { column: { mobile: 3 }, title_section_display: bold('Paling dicari', 'Được tìm nhiều nhất') },
      ),
      bannerSection('Vouchers', 'voucher', voucherBanners(market)),
      bannerSection(
        'Value Packs',
        'product-brand',
        [
          banner(
            { title: 'Value Pack', hue: 20, width: 300, height: 700, shapes: ['box'] },
            toPage('best_seller'),
            { products: packs },
          ),
        ],
        {
          title_section_display: bold('Paket hemat untuk {{firstname}}', 'Combo tiết kiệm cho {{firstname}}'),
          product: packs,
          custom_background: { value: '#FFF1EC' },
        },
      ),
      bannerSection(
        'Highlights',
        'hero',
        [
          banner({ title: 'Lumivra Week', hue: 12 }, toCampaign(BRAND_CAMPAIGN_SLUG)),
          banner({ title: 'Payday Party', hue: 268 }, toPromotion()),
        ],
        { is_slider: true },
      ),
      titled('homepage_recently_viewed', 'Terakhir dilihat {{firstname}}', '{{firstname}} vừa xem'),
      productBanners('Favourites', bold('Favorit minggu ini', 'Yêu thích tuần này'), favourites),
      tabSection(),
      titled('homepage_nearest_store', 'Tavrine Store di dekatmu', 'Cửa hàng Tavrine gần bạn'),
      bannerSection('Brand Stories', 'product-sliding', [slidingBanner(market, 'Rouge Ondelle')]),
      bannerSection(
        'Brands',
        'curation',
        (['Hanbyeori', 'Solvaire', 'Dewloom', 'Cerisette', 'Lumivra', 'Oatmere'] as const).map((name) =>
          brandBanner(name, WIDE),
        ),
        { column: { mobile: 3 } },
      ),
      bannerSection('Festival', 'main', [
        banner({ title: 'Glow Festival', hue: 338, height: 240 }, toCampaign(CAMPAIGN_SLUG)),
      ]),
      titled('homepage_all_product_title', 'Khusus untukmu', 'Dành riêng cho bạn'),
    ],
    tabContents(market),
  );
}
