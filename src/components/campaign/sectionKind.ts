import type { CampaignSection } from '@/types/campaign';

const SECTION_KINDS = [
  'main',
  'article',
  'tab',
  'hero',
  'dynamic-column',
  'product',
  'voucher',
  'product-brand',
  'product-sliding',
  'curation',
  'none/video',
  'none/video-manual',
  'none/video_manual',
  'none/article',
  'none/product-category',
  'none/product',
] as const;

const PROMOTION_KINDS = [
  'banner/tab_banner',
  'banner/countdown_banner',
  'banner/main',
  'banner/title',
  'banner/dynamic_column_banner',
  'banner/hero',
  'banner/voucher_banner',
  'banner/product_class_banner',
  'product',
  'video_manual',
] as const;

/**
 * What a section can be. A page states what it returns for one, so that it does not compile until it has
 * decided on every kind.
 */
export type SectionKind = (typeof SECTION_KINDS)[number];

/** By its `banner_type`, and by its `type` where that is "none". Null is a kind that this version does not know. */
export function sectionKind({ banner_type, type }: CampaignSection) {
  const name = banner_type === 'none' ? `none/${type}` : banner_type;
  return SECTION_KINDS.find((kind) => kind === name) ?? null;
}

/** The same for a promotion's section: by its `type`, and by its `sub_type` where that is "banner". */
export function promotionKind({ type, sub_type }: CampaignSection) {
  const name = type === 'banner' ? `banner/${sub_type}` : type;
  return PROMOTION_KINDS.find((kind) => kind === name) ?? null;
}
