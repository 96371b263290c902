import type { CatalogTag } from '@/types/category';
import type { BrandChoice, ProductFilter, ProductType } from '@/types/filters';
import { valueAt } from '@/utils/records';
import { getRatingFilterValue } from '@/utils/reviewFilters';
import { brandConditions, MAX_RANGE, MIN_RANGE, PRICE_KEY, priceCondition, RATING_KEY } from '../filterState';

/** The choices that the list screen holds for the sheet. */
export interface SheetFilterData {
  isSale: boolean;
  minPrice: number;
  maxPrice: number;
  /** Zero for none. */
  rating: number;
  /** The applied filter. */
  params?: ProductFilter;
}

export const INITIAL_FILTER_DATA: SheetFilterData = {
  isSale: false,
  minPrice: MIN_RANGE,
  maxPrice: MAX_RANGE,
  rating: 0,
};

/** The choices that the sheet holds itself. */
export interface OwnChoices {
  productType: ProductType;
  tagIds: string[];
}

/** What the calling list offers, and how its back end names the conditions. */
export interface SheetSettings {
  source?: 'ShopSearch';
  showCategoris?: boolean;
  showBrands?: boolean;
  /** The rating range includes its upper bound. */
  isInclusive?: boolean;
  filterByTagName?: boolean;
  priceRangeFilterKey?: string;
  saleFilterKey?: string;
}

interface Choices extends SheetFilterData, OwnChoices {
  categoryIds: string[];
  brands: BrandChoice;
}

function tagCondition(ids: string[], tags: readonly CatalogTag[], byName?: boolean): ProductFilter {
  if (ids.length === 0) return {};
  if (!byName) return { 'tags.id': { $in: ids } };
  return { 'tags.name': { $in: ids.map((id) => tags.find(({ _id }) => _id === id)?.name ?? null) } };
}

export function sheetFilter(
  choices: Choices,
  tags: readonly CatalogTag[],
  settings: SheetSettings,
): ProductFilter {
  const { rating, productType, categoryIds } = choices;
  const { priceRangeFilterKey = PRICE_KEY, saleFilterKey = 'is_sale' } = settings;
  const bundle =
    settings.source === 'ShopSearch' ? { is_bundle: true } : { classification: 'bundle_virtual' };

  return {
    ...(rating > 0 && { [RATING_KEY]: getRatingFilterValue(rating, settings.isInclusive) }),
    ...tagCondition(choices.tagIds, tags, settings.filterByTagName),
    ...(productType === 'is_pre_order' && { is_pre_order: true }),
    ...(productType === 'is_bundle' && bundle),
    ...priceCondition(priceRangeFilterKey, [choices.minPrice, choices.maxPrice]),
    ...(choices.isSale && { [saleFilterKey]: true }),
    ...(settings.showCategoris && categoryIds.length > 0 && { category_id: { $in: categoryIds } }),
    ...(settings.showBrands && brandConditions(choices.brands)),
  };
}

export function listedUnder(filter: ProductFilter | null | undefined, key: string): unknown[] {
  const list = valueAt(filter, key, '$in');
  return Array.isArray(list) ? list : [];
}

/** The product type and the tags of an applied filter. */
export function ownChoicesOf(params: ProductFilter | undefined, tags: readonly CatalogTag[]): OwnChoices {
  const names = listedUnder(params, 'tags.name');
  const plainType = params?.is_pre_order ? 'is_pre_order' : 'is_all_product';
  return {
    productType: params?.is_bundle || params?.classification ? 'is_bundle' : plainType,
    tagIds: [
      ...listedUnder(params, 'tags.id').map(String),
      ...tags.filter(({ name }) => names.includes(name)).map(({ _id }) => _id),
    ],
  };
}
