import type { SectionBanner } from '@/types/campaign';
import type { CategoryRef } from '@/types/category';
import type { ShopCategoryParams } from '@/types/routes/catalog';
import { linkTarget } from '@/utils/banners';

export const appLinkOf = ({ url, more_info }: SectionBanner) => linkTarget(more_info?.mobile_apps_link, url);

/** A banner's category opens as a tree of its own. */
export const categoryPageOf = ({ id, slug, name }: CategoryRef): ShopCategoryParams => ({
  listCat: [{ _id: id, slug, name }],
  ID: id,
  type: 'CAT_PARENT',
  title: name,
});
