import type { SectionKind } from '@/components';
import { sectionKind } from '@/components/campaign/sectionKind';
import { inListedOrder } from '@/stores/shop/campaigns/groups';
import type { CampaignSection, NewArrivalEntry, SectionBanner, SectionCategory } from '@/types/campaign';

export interface SectionProps {
  item: CampaignSection;
  /** The products loaded so far, for all sections. */
  section: NewArrivalEntry[];
}

/** What a section lists outranks its kind. */
export function newArrivalKind(
  section: CampaignSection,
): SectionKind | 'category-tabs' | 'product-rail' | null {
  const { title, product_category, product } = section;
  if (title?.includes('SECTION-CATEGORY PRODUCT') && product_category?.length) return 'category-tabs';
  if (product?.length) return 'product-rail';
  return sectionKind(section);
}

export function categoryTab({ item, section }: SectionProps, category: SectionCategory | undefined) {
  const entry = section.find(
    ({ title, banner_title }) =>
      title.includes('ITEM-SECTION-CATEGORY-PRODUCT') &&
      title === category?.title &&
      banner_title === item.title,
  );
  return { products: inListedOrder(entry?.products ?? [], category?.products), paging: entry?.additional };
}

/** Products are loaded for a section's running banner alone; the other banners borrow them. */
export function slideProducts(entries: NewArrivalEntry[], { title, more_info }: SectionBanner) {
  const own = entries.find((entry) => entry.title === title);
  const source =
    own?.banner_title && own.products.length === 0
      ? entries.find(({ banner_title, products }) => banner_title === own.banner_title && products.length > 0)
      : own;
  return inListedOrder(source?.products ?? [], more_info?.products);
}
