import type { CategoryRef } from '@/types/category';
import type { CombinationAttributes, PackEntry, Product, ProductCombination } from '@/types/product';
import { getCombinationAttributeValue } from '@/utils/variantTexts';
import { categoryNames } from '../values';
import { ADD_TO_CART, VIEW_PRODUCT } from './constants';

export type AnalyticsProduct = ReturnType<typeof PARSE_PRODUCT>;

function PARSE_CATEGORY(categories?: CategoryRef[]) {
  if (!categories) return undefined;
  const { parent, child, grandchild } = categoryNames(categories);
  return { category_parent: parent, category_child: child, category_grandchild: grandchild };
}

const PARSE_PACKED_DETAIL = (pack?: PackEntry[]) => ({
  pack_detail: (pack ?? []).map((entry) => ({
    combination_id: entry.combinations?.[0]?.id ?? '',
    product_id: entry.id,
    quantity: entry.quantity,
  })),
});

const labelledVariantText = (attributes?: CombinationAttributes) =>
  getCombinationAttributeValue(attributes, { keyLabels: true }).text;

const chosenVariant = (combination: ProductCombination) => ({
  reference: combination.reference,
  ean: combination.ean_no,
  price: combination.price,
  combination_id: combination._id,
  combination_name: labelledVariantText(combination.attributes),
});

const ownVariant = ({ default_combination: fallback, combination, ...product }: Product) => ({
  reference: product.reference ?? fallback?.reference,
  ean: product.ean_no ?? fallback?.ean_no,
  price: product.price ?? fallback?.price,
  combination_id: product.combination_id ?? fallback?._id,
  combination_name: labelledVariantText(
    combination ? (combination.attribute ?? combination.attributes) : fallback?.attributes,
  ),
});

/** Without a combination the product's own variant is reported; a null one reports no variant at all. */
export function PARSE_PRODUCT(
  product: Product,
  kind: typeof VIEW_PRODUCT | typeof ADD_TO_CART = VIEW_PRODUCT,
  combination?: ProductCombination | null,
) {
  // Reports of both markets read the Indonesian flags.
  const inStock =
    product.is_active_in_tavrine && product.is_in_stock && !combination?.is_out_of_stock_tavrine;
  return {
    ...PARSE_CATEGORY(product.categories),
    ...PARSE_PACKED_DETAIL(product.pack_detail),
    id: product.id,
    brand: product.brand?.name,
    name: product.name,
    classification: product.classification,
    ...(kind !== ADD_TO_CART && { out_of_stock: !inStock }),
    ...(combination === undefined ? ownVariant(product) : combination && chosenVariant(combination)),
  };
}
