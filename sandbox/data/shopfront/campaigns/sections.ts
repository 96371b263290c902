/*
 * Builds the blocks that campaign pages are put together from, in two layers. One layer makes
 * sections: a frame with empty lists, which the more specific helpers fill with banners, products
 * or tabs. The other makes single banners and adds a picture, a link and details to suit a brand,
 * category, product or voucher. Products are chosen by the pickers and mostly stored as
 * references, but a product banner carries the whole product.
 */
import type { BannerLink } from '@/types/banner';
import type { Campaign, CampaignSection, SectionBanner, SectionBannerInfo } from '@/types/campaign';
import { idOf } from '../../../kit/random';
import { daysAgo, inDays } from '../../../kit/time';
import { type BannerDesign, bannerPicture } from '../../../pictures/addresses';
import type { Market } from '../../accounts';
import { type BrandName, makerNamed } from '../../catalog/brands';
import { categoryNamed, PRODUCT_LINES } from '../../catalog/categories';
import type { CatalogProduct } from '../../catalog/products';
import { toBrand, toCategory, toProduct } from '../links';
import { inCategory, mostOrdered, ofBrand, refsOf } from '../picks';
import { advertisedVouchers } from '../promotions';

type Rest = Partial<CampaignSection>;

/**
 * Default size of category and brand banners; a caller that passes a size of its own replaces it
 * whole.
 */
const SQUARE = { width: 400, height: 400 };
export const WIDE = { width: 640, height: 360 };

/**
 * The id is made from the slug, so a page that changes its slug changes its id as well.
 */
export const campaign = (
  slug: string,
  name: string,
  sections: CampaignSection[],
  childs: Campaign['childs'] = {},
): Campaign => ({
  _id: idOf(`campaign ${slug}`),
  slug,
  name,
  is_active: true,
  is_display: true,
  sections,
  childs,
});

/**
 * The lists start empty so that a section has all three whatever its type. As rest is spread last,
 * it can replace these and even the id, which is otherwise made from the title alone; sections
 * that share a title therefore share the id's source.
 */
export const section = (title: string, banner_type: string, type: string, rest?: Rest): CampaignSection => ({
  _id: idOf(`campaign section ${title}`),
  title,
  banner_type,
  type,
  banner: [],
  product: [],
  product_category: [],
  ...rest,
});

export const bannerSection = (title: string, kind: string, banner: SectionBanner[], rest?: Rest) =>
  section(title, kind, 'banner', { banner, ...rest });

export const productSection = (title: string, heading: string, products: CatalogProduct[], rest?: Rest) =>
  section(title, 'none', 'product', {
    title_section_display: heading,
    product: refsOf(products),
    see_more_url: 'see-all',
    ...rest,
  });

/**
 * A tab is a tuple whose third entry may be left out and then counts as false. The prefix goes
 * into the tab's title but not its label: prefix "day-" with label "Serum" gives the title
 * "day-Serum" and still shows "Serum". This lets two sections use equal labels under different
 * titles.
 */
export const categorySection = (
  title: string,
  heading: string,
  tabs: [label: string, products: CatalogProduct[], isSlider?: boolean][],
  keyPrefix = '',
) =>
  section(title, 'none', 'product-category', {
    title_section_display: heading,
    see_more_url: 'see-all',
    product_category: tabs.map(([label, products, is_slider_product = false]) => ({
      title: keyPrefix + label,
      label,
      products: refsOf(products),
      is_slider_product,
    })),
  });

/**
 * The period runs from three days back to 14 days ahead, relative to the clock helpers. Entries of
 * info are spread after the link and so can replace it.
 */
export const banner = (design: BannerDesign, link?: BannerLink, info?: SectionBannerInfo): SectionBanner => ({
  title: design.title,
  image: { mobile: bannerPicture(design) },
  is_active: true,
  start_date: daysAgo(3),
  end_date: inDays(14),
  more_info: { mobile_apps_link: link, ...info },
});

/**
 * Callers count tabs from 0, the keys count from 1: index 1 gives tab_key 2 and tab_code "tab-2".
 */
export const tabBanner = (title: string, hue: number, index: number): SectionBanner => ({
  ...banner({ title, hue, width: 360, height: 200, shapes: [] }),
  tab_key: index + 1,
  tab_code: `tab-${index + 1}`,
});

export function categoryBanner(name: string, info?: SectionBannerInfo, size = SQUARE) {
  const { id, slug } = categoryNamed(name);
  // The drawing follows the product line that contains this category. Without such a line, shapes
  // stays undefined, which is not the same as the empty list other banners pass to ask for no
  // shapes.
  const line = PRODUCT_LINES.find(({ categories }) => categories.some((category) => category.id === id));
  return banner({ title: name, ...size, shapes: line && [line.shape] }, toCategory(name), {
    label: name,
    category: { id, name, slug },
    ...info,
  });
}

/**
 * The size is spread after the hue, so a caller can override the brand's colour as well as the
 * measures.
 */
export const brandBanner = (
  title: BrandName,
  size: Partial<BannerDesign> = SQUARE,
  info?: SectionBannerInfo,
) => banner({ title, hue: makerNamed(title).hue, ...size }, toBrand(title), info);

export const productBanner = (product: CatalogProduct, height = 600) =>
  banner({ title: product.name, subtitle: product.brand.name, width: 400, height }, toProduct(product), {
    product_detail: product,
    is_direct_addtobag: true,
  });

/**
 * An omitted height arrives as undefined, so productBanner falls back to its own default of 600.
 */
export const productBanners = (title: string, heading: string, products: CatalogProduct[], height?: number) =>
  bannerSection(
    title,
    'product',
    products.map((product) => productBanner(product, height)),
    {
      title_section_display: heading,
      is_direct_add_to_bag: true,
    },
  );

export const voucherBanners = (market: Market) =>
  advertisedVouchers(market).map((voucher) =>
    banner(
      { title: voucher.header, subtitle: voucher.voucher_code, width: 600, height: 400, shapes: ['card'] },
      undefined,
      { voucher },
    ),
  );

export function slidingBanner(market: Market, name: BrandName) {
  const products = mostOrdered(ofBrand(market, name), 8);
  const { hue } = makerNamed(name);
  // At most two pictures, from the best ordered products. The hue moves on by 30 for the second: a
  // brand hue of 200 gives 200 and 230. A brand with no buyable products gets an empty list.
  const mobile = products.slice(0, 2).map((product, index) => ({
    type: 'image' as const,
    url: bannerPicture({ title: name, subtitle: product.name, hue: hue + index * 30, height: 422 }),
  }));
  // The empty object is needed: leaving the size out would bring in the square default.
  return brandBanner(name, {}, { products: refsOf(products), images: { mobile } });
}

export function brandRail(market: Market, title: string, name: BrandName, count: number) {
  // The same references go on the banner and on the section, so both name the same products in the
  // same order.
  const products = refsOf(mostOrdered(ofBrand(market, name), count));
  return bannerSection(
    title,
    'product-brand',
    [brandBanner(name, { width: 300, height: 700 }, { products })],
    { title_section_display: name, product: products },
  );
}

export const bestOf = (market: Market, category: string, count: number) =>
  mostOrdered(inCategory(market, category), count);

export const MANUAL_VIDEOS = [
  { url: 'https://video.example.com/watch?v=glow-routine', title: 'Glow Routine' },
];
