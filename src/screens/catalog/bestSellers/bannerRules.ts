import type { SectionBanner } from '@/types/campaign';
import type { CategoryRef } from '@/types/category';

type BannerAction =
  | { open: 'sheet' | 'link' | 'nothing' }
  | { open: 'defaultTabs'; key?: string }
  | { open: 'category'; category: CategoryRef };

export const BEST_SELLER_TILE = { Screen: 'BestSellerScreen' } as const;

/** First match wins: a pop-up outranks everything else that the banner names. */
export function bannerAction({ more_info }: SectionBanner): BannerAction {
  const { popup, category, mobile_apps_link: link } = more_info ?? {};
  if (popup?.single?.is_active && popup.single.data?.image?.mobile) return { open: 'sheet' };
  if (link?.page_type === 'best_seller') return { open: 'defaultTabs', key: category?.id };
  if (category?.id && category.slug) return { open: 'category', category };
  return { open: link?.page_type ? 'link' : 'nothing' };
}

/** Width over height of a grid's pictures; a single column keeps their own. */
export function columnRatio(columns: number, sectionIndex: number) {
  if (columns === 1) return undefined;
  if (columns === 2) return 16 / 9;
  if (columns === 3) return sectionIndex > 1 ? 1.5 : 2 / 3;
  return 1;
}
