import {
  API_CAMPAIGNS,
  API_PRODUCT_CATALOG_V3,
  API_SEARCH_PRODUCT,
  PORT_CATALOG_V3,
} from '@/config/endpoints';
import { HOME_CAMPAIGN_TYPE } from '@/services/catalog/campaignPages';
import { findSections, sectionsFilter } from '@/services/catalog/shelves';
import { read, readProducts } from '@/services/http/read';
import type { Campaign } from '@/types/campaign';

/** A category or, with the type "brand", a brand. */
export interface ProductSource {
  catId: string | number;
  type?: string;
}

export const homepageService = {
  getHomePageCampaign: () =>
    read<Campaign | null>(`${API_CAMPAIGNS}/${HOME_CAMPAIGN_TYPE}`, {
      filter: JSON.stringify({ type: HOME_CAMPAIGN_TYPE }),
    }),

  getHomePageAllProduct: ({ skip }: { skip?: number } = {}) =>
    readProducts(API_PRODUCT_CATALOG_V3, { skip: skip || 0, limit: 10, sort: '-updated_at' }),

  getHomePageAllProdCategory: () =>
    findSections({ skip: 0, limit: 5, sort: '-created_at', filter: sectionsFilter() }),

  getHomePageCatProduct: ({ skip, type, catId }: ProductSource & { skip?: number }) =>
    readProducts(API_SEARCH_PRODUCT, {
      skip: skip || 0,
      limit: 20,
      sort: '-updated_at',
      filter: { [type === 'brand' ? 'brand.id' : 'categories.id']: catId },
    }),

  getHomeValuePack: () =>
    readProducts(`${PORT_CATALOG_V3}/value-pack`, { skip: 0, limit: 10, sort: 'position' }),
};
