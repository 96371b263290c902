import type { CampaignSection } from '@/types/campaign';
import { HOME_BANNER_TYPES, type HomeBlockType, type HomeSection } from '@/types/home';
import type { Product } from '@/types/product';

const block = (type: HomeBlockType): HomeSection => ({ type, isComponentLoaded: false });

const BLOCK_OF_SECTION: Partial<Record<string, HomeBlockType>> = {
  homepage_nearest_store: 'store-location',
  homepage_flashsale_title: 'flash-sale',
  homepage_recently_viewed: 'recently-view',
};

export const OPENING_SECTIONS = [block('shop-header'), block('banner-content-shop'), block('shop-home-menu')];

/** The home without its campaign. */
export const FALLBACK_SECTIONS = [
  ...OPENING_SECTIONS,
  block('flash-sale'),
  block('recently-view'),
  block('homepage-all-product'),
];

export const showsValuePacks = ({ banner_type }: CampaignSection) => banner_type === 'product-brand';

function valuePackEntry(section: CampaignSection, packs: Product[]): HomeSection {
  const listed = packs.filter((pack) => section.product?.some(({ id }) => id === pack.id));
  return { type: 'homepage-value-pack', data: section, products: [{}, ...listed], isComponentLoaded: false };
}

function ownEntries(section: CampaignSection): HomeSection[] {
  const blockType = BLOCK_OF_SECTION[section.type ?? ''];
  if (blockType) return [block(blockType)];
  const type = section.type === 'banner' && HOME_BANNER_TYPES.find((kind) => kind === section.banner_type);
  return type ? [{ type, item: section, isComponentLoaded: false }] : [];
}

/** The home's blocks in order. */
export const homeSections = (sections: CampaignSection[], packs: Product[]) => [
  ...OPENING_SECTIONS,
  ...sections.flatMap((section) => [
    ...(showsValuePacks(section) ? [valuePackEntry(section, packs)] : []),
    ...ownEntries(section),
  ]),
  block('homepage-all-product'),
];
