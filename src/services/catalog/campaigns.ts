import { API_CAMPAIGNS, API_PRODUCT_CATALOG_V3, API_PROMOTIONS, PORT_CATALOG_V3 } from '@/config/endpoints';
import { read, readProducts } from '@/services/http/read';
import type { ListQuery } from '@/types/api';
import type { BestSellerSection, DefaultBestSeller, ReviewedBestSeller } from '@/types/bestSeller';
import type { Campaign } from '@/types/campaign';
import { path } from '@/utils/address';

export const CAMPAIGN_FIELDS = '_id,is_active,is_display,name,slug,sections,childs,more_info';

interface PromotionSection {
  slug: string;
  title: string;
  skip?: number;
  limit?: number;
}

const getCampaignProduct = (slug: string, title: string, query: ListQuery = {}) =>
  readProducts(path`${API_CAMPAIGNS}/${slug}/sections/${title}/products`, query);

export const campaigns = {
  getCampaignProduct,

  getProductPromotionCampaign: ({ slug, title, skip, limit }: PromotionSection) =>
    readProducts(path`${API_PROMOTIONS}/${slug}/section/${title}/products`, {
      skip: skip || 0,
      limit: limit || 10,
    }),

  getBestSeller: () =>
    read<Campaign>(`${API_CAMPAIGNS}/best-seller`, {
      filter: { type: 'best_seller' },
      fields: CAMPAIGN_FIELDS,
    }),

  getBestSellerBySection: ({ slug, sectionName, skip, category }: BestSellerSection & { skip?: number }) =>
    getCampaignProduct(slug, sectionName, {
      skip: skip || 0,
      limit: 12,
      filter: { type: 'best_seller', category: category || undefined },
    }),

  getDefaultBestSeller: (query: ListQuery) =>
    read<DefaultBestSeller[]>(`${PORT_CATALOG_V3}/best-seller`, query),

  getRecentReview: () =>
    read<ReviewedBestSeller[]>(`${API_PRODUCT_CATALOG_V3}/reviews/best-seller`, {
      skip: 0,
      limit: 10,
      sort: '-created_at',
    }),
};
