/*
 * Builds the new arrivals campaign of one market from its newest buyable products. One list of 16
 * is shared out between two sections, while the category section makes its own selections. The
 * numbered section titles are part of the data the app relies on and are not free wording, so only
 * the headings beside them are translated.
 */
import { inDays } from '../../../kit/time';
import type { Market } from '../../accounts';
import { wording } from '../../cart/carts';
import { buyableProducts } from '../../catalog/products';
import { toBrand } from '../links';
import { inCategory, newest } from '../picks';
import {
  banner,
  bannerSection,
  campaign,
  categoryBanner,
  categorySection,
  productBanners,
  productSection,
  slidingBanner,
  voucherBanners,
} from './sections';

// The app reads the kind of these sections, and of their categories, from the titles.
export function newArrivals(market: Market) {
  // The first 12 go to the product section and the remaining 4 to the banner section, so no
  // product appears in both. With 12 products or fewer the banner section gets an empty list.
  const latest = newest(buyableProducts(market), 16);
  // Selects within a category independently of latest, so a product may appear here and in the
  // sections above.
  const latestIn = (name: string, count: number) => newest(inCategory(market, name), count);
  // The second sliding banner overrides its start date after the spread, which sets it seven days
  // ahead. The last argument of categorySection is the title prefix for the categories, and its
  // trailing space is part of it.
  return campaign('new-arrival', 'New Arrivals', [
    bannerSection('SECTION-HERO 1', 'hero', [
      banner({ title: 'Just Landed', subtitle: 'Dewloom Bamboo Breeze', hue: 175 }, toBrand('Dewloom')),
    ]),
    productSection(
      'SECTION-PRODUCT 1',
      wording(market, 'Baru minggu ini', 'Mới trong tuần'),
      latest.slice(0, 12),
    ),
    bannerSection('SECTION-SLIDING 1', 'product-sliding', [
      slidingBanner(market, 'Dewloom'),
      { ...slidingBanner(market, 'Kirameya'), start_date: inDays(7) },
    ]),
    bannerSection(
      'SECTION-COLUMN 1',
      'dynamic-column',
      ['Serum', 'Lipstick', 'Shampoo'].map((name) => categoryBanner(name, {}, { width: 480, height: 270 })),
      { column: { mobile: 3 } },
    ),
    productBanners(
      'SECTION-BANNER 1',
      wording(market, 'Coba lebih dulu', 'Trải nghiệm sớm'),
      latest.slice(12),
      400,
    ),
    bannerSection('SECTION-VOUCHER 1', 'voucher', voucherBanners(market)),
    categorySection(
      'SECTION-CATEGORY PRODUCT 1',
      wording(market, 'Baru per kategori', 'Mới theo ngành hàng'),
      [
        ['Skin Care', latestIn('Skin Care', 24)],
        ['Makeup', latestIn('Makeup', 14)],
        ['Hair Care', latestIn('Hair Care', 6)],
      ],
      'ITEM-SECTION-CATEGORY-PRODUCT ',
    ),
  ]);
}
