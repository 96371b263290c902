import type { BrandBanner, BrandExtra, BrandPromotion } from '@/types/brandPage';
import type { Call } from '../../kit/call';
import { idOf } from '../../kit/random';
import { type BannerDesign, bannerPicture } from '../../pictures/addresses';
import type { Maker } from './brands';
import { topProducts } from './search';

type Link = BrandBanner['more_info'];

function banner(
  { hue }: Maker,
  banner_type: BrandBanner['banner_type'],
  design: BannerDesign,
  more_info?: Link,
): BrandBanner {
  return {
    banner_type,
    title: design.title,
    image: { mobile: bannerPicture({ hue, height: 500, ...design }) },
    more_info,
  };
}

const film = ({ brand }: Maker): BrandBanner => ({
  banner_type: 'video',
  title: brand.name,
  video_url: `<iframe src="https://video.example.com/embed/${brand.slug}-story"></iframe>`,
});

/** Only featured brands have dressed their page. */
export function brandExtra(maker: Maker, call: Call): BrandExtra | undefined {
  const { brand, hue } = maker;
  const [hero] = topProducts(call, { 'brand.id': brand._id, is_active_in_review: true }, '-total_orders', 1);
  if (!brand.is_featured || !hero) return undefined;

  const category = { page_type: 'product_by_category', value_type: hero.default_category?.id };
  const square = { width: 400, height: 400 };
  const banners = [
    banner(maker, 'main', { title: brand.name, subtitle: brand.featured_text }, category),
    banner(maker, 'main', { title: 'Loved by reviewers', hue: hue + 40 }, { page_type: 'best_seller' }),
    film(maker),
    banner(maker, 'best_seller', { title: 'Most Loved', height: 280 }, { page_type: 'best_seller' }),
    banner(maker, 'new_arrival', { title: 'Just Landed', height: 280, hue: hue + 60 }, category),
    banner(
      maker,
      'shop_by_collection',
      { title: 'The Icon', ...square },
      { page_type: 'show_product', value_type: `${hero.id}` },
    ),
    banner(
      maker,
      'shop_by_collection',
      { title: hero.default_category?.name ?? '', ...square, hue: hue + 30 },
      category,
    ),
  ];
  return {
    _id: idOf(`brand extra ${brand._id}`),
    is_active_in_tavrine: true,
    // The back end keeps them in no particular order.
    banners: banners.map((entry, position) => ({ ...entry, position })).reverse(),
  };
}

export function brandPromotions(maker: Maker, call: Call): BrandPromotion[] {
  const { brand } = maker;
  const product = topProducts(call, { 'brand.id': brand._id, is_sale: true }, '-discount_percentage', 8);
  if (!brand.is_featured || product.length === 0) return [];

  const design = { title: `Up to ${product[0]?.discount_percentage}% off`, subtitle: brand.name };
  return [
    {
      _id: idOf(`brand promotion ${brand._id}`),
      name: `${brand.name} Deals`,
      tab_home_position: 'default',
      is_active_in_home_tab: true,
      is_active_in_promo_tab: true,
      sections: [{ banner: [banner(maker, 'main', design)] }, { product }],
    },
  ];
}
