import { catalogService } from '@/services/catalog';
import { attempt } from '@/stores/core/request';
import type { ApiResult } from '@/types/api';
import type { CampaignSection, NewArrivalEntry, SectionBanner } from '@/types/campaign';
import type { Product } from '@/types/product';

const TYPE = 'new_arrival';
export const CATEGORY_PAGE_SIZE = 10;
const PRODUCTS_PER_SLIDE = 4;

export const fetchCategoryPage = (sectionType: string, category: string, skip: number, limit: number) =>
  catalogService.getNewArrivalCampaignSection({
    sectionType,
    querryParams: { filter: { type: TYPE, category }, skip, limit },
  });

export function categoryPaging(
  section: CampaignSection | undefined,
  category: string,
  skip: number,
  limit: number,
) {
  const total = section?.product_category?.find(({ title }) => title === category)?.products?.length ?? 0;
  return { total, next: skip + limit < total, query: { skip } };
}

/** A request that fails leaves its entry out. */
async function filled(entry: Omit<NewArrivalEntry, 'products'>, call: () => Promise<ApiResult<Product[]>>) {
  const outcome = await attempt(call);
  return outcome.status === 'fulfilled' ? [{ ...entry, products: outcome.data ?? [] }] : [];
}

const isRunning = ({ is_active, start_date = '', end_date = '' }: SectionBanner) =>
  is_active && Date.parse(start_date) <= Date.now() && Date.now() <= Date.parse(end_date);

async function slideEntries({ title: banner_title, banner = [] }: CampaignSection) {
  const running = banner.find(isRunning);
  const limit = PRODUCTS_PER_SLIDE * banner.length;
  const entries = banner.map(async (slide) => {
    const entry = { banner_title, title: slide.title ?? '' };
    return slide === running
      ? filled(entry, () => catalogService.getNewArrivalCampaignSection({ sectionType: banner_title, limit }))
      : [{ ...entry, products: [] }];
  });
  return (await Promise.all(entries)).flat();
}

// On this campaign a section's title also names its kind.
async function entriesOf(section: CampaignSection): Promise<NewArrivalEntry[]> {
  const { title } = section;
  if (title.includes('SECTION-CATEGORY')) {
    const category = section.product_category?.[0]?.title;
    if (!category) return [];
    const additional = categoryPaging(section, category, 0, CATEGORY_PAGE_SIZE);
    return filled({ title: category, banner_title: title, additional }, () =>
      fetchCategoryPage(title, category, 0, CATEGORY_PAGE_SIZE),
    );
  }
  if (title.includes('SECTION-PRODUCT')) {
    const querryParams = { filter: { type: TYPE }, skip: 0, limit: 12 };
    return filled({ title }, () =>
      catalogService.getNewArrivalCampaignSectionNew({ sectionType: title, querryParams }),
    );
  }
  return section.banner_type === 'product-sliding' ? slideEntries(section) : [];
}

/** Asks for all the sections at once. */
export const fetchNewArrivalSection = async (sections: CampaignSection[]) =>
  (await Promise.all(sections.map(entriesOf))).flat();
