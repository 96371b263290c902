import { useRef, useState } from 'react';
import type { Outcome } from '@/stores/core/request';
import { useStores } from '@/stores/useStores';
import type { SectionCategory } from '@/types/campaign';
import type { CategoryGroup } from '../groups';

const SLIDING_PAGE = 5;

/** Loads the categories of a section, one page of each at a time. */
export function useCategoryPages(slug: string, parent_title: string) {
  const { shopStore } = useStores();
  const underWay = useRef(new Set<string>());
  const [progress, setProgress] = useState<Record<string, 'loading' | 'failed' | 'loaded'>>({});

  async function load(
    { title, is_slider_product: is_slider }: SectionCategory,
    skip: number,
  ): Promise<Outcome<unknown>> {
    if (underWay.current.has(title)) return { status: 'ignored' };
    underWay.current.add(title);
    setProgress((all) => ({ ...all, [title]: 'loading' }));
    const page = { slug, parent_title, title, skip, is_slider };
    const outcome = await shopStore.campaign.getCampaignProductCategoryData(page);
    underWay.current.delete(title);
    setProgress((all) => ({ ...all, [title]: outcome.status === 'fulfilled' ? 'loaded' : 'failed' }));
    return outcome;
  }

  return {
    progress,
    open(category: SectionCategory, group: CategoryGroup | undefined) {
      if (group?.is_loaded === false) void load(category, 0);
    },
    loadMore(category: SectionCategory, group: CategoryGroup | undefined) {
      // An empty row is at its end too, but its first page has yet to come.
      return group?.is_loaded && group.next ? load(category, group.skip + SLIDING_PAGE) : false;
    },
  };
}
