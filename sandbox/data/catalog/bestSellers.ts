import type { ReviewedBestSeller } from '@/types/bestSeller';
import type { Campaign, CampaignSection, SectionBanner } from '@/types/campaign';
import type { Call } from '../../kit/call';
import { cycle, idOf } from '../../kit/random';
import { type BannerDesign, bannerPicture, reviewPhoto } from '../../pictures/addresses';
import { authUser, community } from '../members';
import { type CatalogCategory, ROOT_CATEGORY } from './categories';
import { topProducts } from './search';

const PER_SECTION = 40;

const DEPARTMENTS = ROOT_CATEGORY.children;

const PRAISE = {
  id: [
    'Sudah beli ketiga kalinya. Ringan, nyaman dipakai seharian, dan hasilnya kelihatan dalam dua minggu.',
    'Wanginya lembut dan kemasannya cantik. Dengan harga segini, wajib dicoba!',
  ],
  vn: [
    'Mình mua lần thứ ba rồi. Mỏng nhẹ, dễ chịu cả ngày và thấy rõ hiệu quả sau hai tuần.',
    'Mùi dịu nhẹ, bao bì rất xinh. Với mức giá này thì rất đáng thử!',
  ],
};

export function bestSellingProducts(call: Call, department?: CatalogCategory) {
  const filter = { is_active_in_review: true, ...(department && { 'categories.id': department._id }) };
  return topProducts(call, filter, '-total_orders', PER_SECTION);
}

const section = (title: string, banner_type: string, type: string, rest: Partial<CampaignSection>) => ({
  _id: idOf(`best-seller section ${title}`),
  title,
  banner_type,
  type,
  ...rest,
});

const banner = (design: BannerDesign, more_info?: SectionBanner['more_info']): SectionBanner => ({
  title: design.title,
  is_active: true,
  image: { mobile: bannerPicture(design) },
  more_info,
});

export function bestSellerCampaign(call: Call): Campaign {
  const leaders = bestSellingProducts(call);
  const spotlights = leaders.slice(0, 3).map((product, rank) => {
    const design = { title: product.name, subtitle: `No. ${rank + 1} · ${product.brand.name}`, height: 480 };
    const products = [{ id: product.id, brand_name: product.brand.name, name: product.name, data: product }];
    return banner(design, {
      popup: { single: { is_active: true, data: { image: { mobile: product.images[1]?.url } }, products } },
    });
  });

  return {
    _id: idOf('best-seller campaign'),
    name: 'Best Sellers',
    slug: 'best-seller',
    is_active: true,
    is_display: true,
    sections: [
      section('Hero', 'hero', 'banner', {
        banner: [
          banner({
            title: 'Best Sellers',
            subtitle: 'What everyone is buying',
            hue: 340,
            width: 1080,
            height: 220,
          }),
        ],
      }),
      section('Departments', 'dynamic-column', 'banner', {
        column: { mobile: 3 },
        banner: DEPARTMENTS.map(({ id, name, slug }) =>
          banner({ title: name, width: 400, height: 600 }, { label: name, category: { id, name, slug } }),
        ),
      }),
      section('Top Picks', 'none', 'product', {
        article_layout: 'horizontal',
        product: leaders.map(({ id }) => ({ id })),
      }),
      section('By Category', 'none', 'product-category', {
        product_category: DEPARTMENTS.map((department) => ({
          title: department.name,
          label: department.name,
          products: bestSellingProducts(call, department).map(({ id }) => ({ id })),
        })),
      }),
      section('Spotlight', 'curation', 'banner', { banner: spotlights }),
    ],
  };
}

export const reviewedBestSellers = (call: Call) =>
  bestSellingProducts(call)
    .filter(({ review_stats }) => review_stats.total_reviews > 0)
    .map((product, index): ReviewedBestSeller => {
      const { _id, user_name, name, image, user_level } = authUser(cycle(community(call.market), index));
      return {
        ...product,
        reviews: {
          _id: idOf(`best-seller review ${product.id}`),
          product: { id: product.id, name: product.name },
          details: cycle(PRAISE[call.market], index),
          images: [{ name: reviewPhoto(product.id, index) }],
          user: { id: _id, user_name, name, image, user_level },
          average_rating: product.review_stats.average_rating,
        },
      };
    });
