import { API_CAMPAIGNS, API_PROMOTIONS } from '@/config/endpoints';
import { read, readProducts } from '@/services/http/read';
import type { Filter, ListQuery } from '@/types/api';
import type { Campaign, CampaignPost } from '@/types/campaign';
import { path } from '@/utils/address';
import { CAMPAIGN_FIELDS } from './campaigns';

export interface SectionRequest {
  slug: string;
  title: string;
  skip?: number;
  limit?: number;
  category?: string;
  filter?: Filter;
  /** The place of a sliding banner, or of a section within its tab. */
  index?: number;
  tab_code?: string;
  is_child?: boolean;
}

interface NewArrivalRequest {
  sectionType: string;
  querryParams?: ListQuery;
  limit?: number;
  index?: number;
}

export const HOME_CAMPAIGN_TYPE = 'tavrine_homepage';

function sectionLimit({ limit, category, filter, index }: SectionRequest) {
  if (index !== undefined) return 5;
  if (filter?.category) return 12;
  return limit || (category ? 15 : 10);
}

function sectionFilter({ category, filter, tab_code, is_child }: SectionRequest, fromHome: boolean) {
  const conditions = {
    ...(fromHome ? { ...filter, type: HOME_CAMPAIGN_TYPE } : (filter ?? (category && { category }))),
    ...(tab_code && { tab_code }),
    ...(is_child && { is_child }),
  };
  return Object.keys(conditions).length > 0 ? conditions : undefined;
}

function sectionQuery(request: SectionRequest, fromHome: boolean) {
  const filter = sectionFilter(request, fromHome);
  return {
    skip: request.skip || 0,
    limit: sectionLimit(request),
    ...(filter && { filter }),
    ...(request.index !== undefined && { index: request.index }),
  };
}

const sectionAddress = ({ slug, title }: SectionRequest) => path`${API_CAMPAIGNS}/${slug}/sections/${title}`;

export const campaignPages = {
  getCampaign: ({ slug, isPromotion }: { slug: string; isPromotion?: boolean }) =>
    isPromotion
      ? read<Campaign | null>(path`${API_PROMOTIONS}/${slug}`, {
          filter: JSON.stringify({
            is_product_detail: false,
            is_article_detail: true,
            is_video_detail: true,
          }),
          field: 'id,category,is_active,is_display_icon_web,name,slug,sections',
        })
      : read<Campaign | null>(path`${API_CAMPAIGNS}/${slug}`, { filter: {}, field: `${CAMPAIGN_FIELDS},=` }),

  getProductCampaign: (request: SectionRequest, fromHome = false) =>
    readProducts(`${sectionAddress(request)}/products`, sectionQuery(request, fromHome)),

  getCampaignPosts: (type: 'article' | 'video', request: SectionRequest, fromHome = false) =>
    read<CampaignPost[]>(`${sectionAddress(request)}/posts/${type}`, sectionQuery(request, fromHome)),

  getNewArrivalCampaign: () =>
    read<Campaign | null>(`${API_CAMPAIGNS}/new-arrival`, {
      filter: JSON.stringify({ type: 'new_arrival' }),
      field: CAMPAIGN_FIELDS,
    }),

  getNewArrivalCampaignSection: ({ sectionType, querryParams, limit, index = 0 }: NewArrivalRequest) =>
    readProducts(
      path`${API_CAMPAIGNS}/new-arrival/sections/${sectionType}/products`,
      querryParams ?? { filter: JSON.stringify({ type: 'new_arrival' }), skip: 0, limit, index },
    ),

  // The back end wants the capital letter.
  getNewArrivalCampaignSectionNew: ({ sectionType, querryParams }: NewArrivalRequest) =>
    readProducts(path`${API_CAMPAIGNS}/New/sections/${sectionType}/products`, querryParams),
};
