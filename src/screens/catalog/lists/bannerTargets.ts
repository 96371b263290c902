import type { SectionBanner } from '@/types/campaign';
import type { CategoryRef } from '@/types/category';
import type { ShopCategoryParams } from '@/types/routes/catalog';
import { linkTarget } from '@/utils/banners';

export const appLinkOf = ({ url, more_info }: SectionBanner) => linkTarget(more_info?.mobile_apps_link, url);

/** Without a tree of its own, so that its page offers the way up, the way down and the concerns, as from anywhere else. */
export const categoryPageOf = ({ id, slug, name }: CategoryRef): ShopCategoryParams => ({
  ID: id,
  slug,
  type: 'CAT_PARENT',
  title: name,
});
