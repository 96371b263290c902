/*
 * Composes the two promotion pages of a market, both in the same shape as campaigns. The long page
 * is an ordered list of sections built with the shared section helpers; the short one is generated
 * from two category names. Products are looked up per market at the call, while slugs and names
 * are the same for both markets.
 */
import type { Campaign, CampaignSection, SectionBanner } from '@/types/campaign';
import { idOf } from '../../../kit/random';
import { inDays } from '../../../kit/time';
import type { Market } from '../../accounts';
import { wording } from '../../cart/carts';
import { PROMO_CATEGORY } from '../../catalog/categories';
import { knownProduct } from '../../catalog/products';
import { CAMPAIGN_SLUG, PROMOTION_SLUG, toCampaign, toPage } from '../links';
import { refsOf } from '../picks';
import {
  banner,
  bestOf,
  categoryBanner,
  MANUAL_VIDEOS,
  productBanner,
  productSection,
  section,
  tabBanner,
  voucherBanners,
} from './sections';

/** On these pages `sub_type` tells a banner section's kind. */
const banners = (title: string, sub_type: string, list: SectionBanner[], rest?: Partial<CampaignSection>) =>
  section(title, 'none', 'banner', { sub_type, banner: list, ...rest });

/**
 * Ties a product section to the tab banner with the same number. Tab banners are made from an
 * index that starts at 0 but carry index + 1, so the Skin Care tab with index 0 has key 1 and
 * matches underTab(1). Changing the order of the tabs means changing these numbers too.
 */
const underTab = (tab_key: number) => ({ is_child: true, tab_key });

/** Shows every kind of block that a promotion page can draw. */
function paydayParty(market: Market): Campaign {
  // Binds the market, so that the texts below need just their Indonesian and Vietnamese forms.
  const say = (id: string, vn: string) => wording(market, id, vn);
  // One list feeds both the star banners and the section's product references, which keeps the two
  // in the same order. The literal tuple lets the compiler check the names.
  const stars = (['serum', 'shades', 'cleanser'] as const).map((name) => knownProduct(name, market));
  return {
    id: idOf(`promotion ${PROMOTION_SLUG}`),
    slug: PROMOTION_SLUG,
    name: 'Payday Party',
    is_active: true,
    sections: [
      banners('Opening', 'main', [
        banner({ title: 'Payday Party', subtitle: say('Saatnya belanja', 'Đến lúc mua sắm'), hue: 268 }),
      ]),
      banners('Countdown', 'countdown_banner', [
        banner(
          // The blank second line lifts the title clear of the countdown.
          {
            title: say('Segera berakhir', 'Sắp kết thúc'),
            subtitle: '\u00a0',
            hue: 300,
            isDeep: true,
            height: 260,
            shapes: [],
          },
          toPage('see_more_flash_sale_banner'),
          {
            countdown_end_date: inDays(2),
          },
        ),
      ]),
      banners('Vouchers', 'voucher_banner', voucherBanners(market).slice(0, 2)),
      banners('Heading', 'title', [
        banner({ title: say('Wajib punya', 'Không thể thiếu'), hue: 268, height: 110, shapes: [] }),
      ]),
      banners(
        'Stars',
        'product_class_banner',
        stars.map((star) => productBanner(star)),
        { product: refsOf(stars) },
      ),
      banners(
        'Categories',
        'dynamic_column_banner',
        ['Serum', 'Toner', 'Lipstick'].map((name) =>
          categoryBanner(name, { count_dynamic_column: { mobile: 3 } }),
        ),
      ),
      banners('Tabs', 'tab_banner', [tabBanner('Skin Care', 340, 0), tabBanner('Makeup', 20, 1)]),
      productSection('Skin Deals', 'Skin Care', bestOf(market, 'Skin Care', 24), {
        is_product_slider: true,
        ...underTab(1),
      }),
      productSection('Makeup Deals', 'Makeup', bestOf(market, 'Makeup', 8), underTab(2)),
      banners('Festival', 'hero', [banner({ title: 'Glow Festival', hue: 338 }, toCampaign(CAMPAIGN_SLUG))]),
      section('Tutorial', 'none', 'video_manual', {
        title_section_display: 'Tutorial',
        video_manual: MANUAL_VIDEOS,
      }),
    ],
  };
}

/** The promotion behind a promotion category has the category's keys. */
const glowWeek = (market: Market): Campaign => ({
  id: PROMO_CATEGORY._id,
  slug: PROMO_CATEGORY.slug,
  name: PROMO_CATEGORY.name,
  is_active: true,
  sections: ['Serum', 'Toner'].map((name) => productSection(`${name} Picks`, name, bestOf(market, name, 8))),
});

/**
 * The pages stay apart by slug: the first uses the fixed promotion slug, the second the promotion
 * category's.
 */
export const promotionPages = (market: Market) => [paydayParty(market), glowWeek(market)];
