import { catalogService } from '@/services/catalog';
import { attempt } from '@/stores/core/request';
import type { ApiResult } from '@/types/api';
import type { CampaignSection, NewArrivalEntry, SectionBanner } from '@/types/campaign';
import type { Product } from '@/types/product';
import { allButStuck } from '@/utils/atMost';
import { serverNow } from '@/utils/serverTime';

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

/** Null after a failure. */
async function productsOf(call: () => Promise<ApiResult<Product[]>>) {
  const outcome = await attempt(call);
  return outcome.status === 'fulfilled' ? (outcome.data ?? []) : null;
}

const isRunning = ({ is_active, start_date = '', end_date = '' }: SectionBanner) =>
  is_active && Date.parse(start_date) <= serverNow() && serverNow() <= Date.parse(end_date);

async function slideEntries({ title: banner_title, banner = [] }: CampaignSection) {
  const running = banner.find(isRunning);
  const limit = PRODUCTS_PER_SLIDE * banner.length;
  const found =
    running &&
    (await productsOf(() =>
      catalogService.getNewArrivalCampaignSection({ sectionType: banner_title, limit }),
    ));
  if (found === null) return null;
  return banner.map((slide) => ({
    banner_title,
    title: slide.title ?? '',
    products: (slide === running && found) || [],
  }));
}

// On this campaign a section's title also names its kind.
async function entriesOf(section: CampaignSection): Promise<NewArrivalEntry[] | null> {
  const { title } = section;
  if (title.includes('SECTION-CATEGORY')) {
    const category = section.product_category?.[0]?.title;
    if (!category) return [];
    const additional = categoryPaging(section, category, 0, CATEGORY_PAGE_SIZE);
    const products = await productsOf(() => fetchCategoryPage(title, category, 0, CATEGORY_PAGE_SIZE));
    return products && [{ title: category, banner_title: title, additional, products }];
  }
  if (title.includes('SECTION-PRODUCT')) {
    const querryParams = { filter: { type: TYPE }, skip: 0, limit: 12 };
    const products = await productsOf(() =>
      catalogService.getNewArrivalCampaignSectionNew({ sectionType: title, querryParams }),
    );
    return products && [{ title, products }];
  }
  return section.banner_type === 'product-sliding' ? slideEntries(section) : [];
}

export interface LoadedSections {
  entries: NewArrivalEntry[];
  failed: CampaignSection[];
}

/** Asks for all the sections at once. One that keeps the others waiting for too long counts as failed, unless `isPatient`. */
export async function fetchNewArrivalSection(
  sections: CampaignSection[],
  isPatient = false,
): Promise<LoadedSections> {
  const asked = sections.map(entriesOf);
  const answers = await (isPatient ? Promise.all(asked) : allButStuck(asked));
  return {
    entries: answers.flatMap((entries) => entries ?? []),
    failed: sections.filter((_, index) => !answers[index]),
  };
}
