import { branch } from '@/platform/branch';
import type { Product, ProductCombination } from '@/types/product';
import type { BranchEvent } from '@/types/trackers';
import { formatPriceCurrency } from '@/utils/price';
import { variantText } from '@/utils/variantTexts';
import { tracker } from '../tracker';
import { asAmount, asText, categoryNames, currencyCode } from '../values';
import { APP_VERSION, countryText, PRODUCT_CATEGORY } from './shared';

interface Report {
  name: BranchEvent['name'];
  product: Product;
  combination?: ProductCombination;
  /** Added to the product's custom data, or laid over it. */
  extraData?: Record<string, string>;
  quantity?: number;
}

function report({ name, product, combination, extraData, quantity }: Report) {
  const { parent, child, grandchild } = categoryNames(product.categories);
  const price = asAmount(combination?.price_after_discount);
  const customData = {
    Brand: asText(product.brand?.name),
    Category_Parent: parent,
    Category_Child: child,
    Category_GrandChild: grandchild,
    Category: asText(product.default_category?.name),
    Id: asText(product.id),
    Product_Name: asText(product.name),
    Price: formatPriceCurrency(price),
    Url: asText(product.url_tavrine),
    Combination_Name: variantText(combination),
    App_Version: APP_VERSION,
    Country: countryText(),
    content_type: 'product',
    Sku: asText(combination?.reference),
    ...extraData,
  };
  const contentItem = {
    canonicalIdentifier: asText(product.slug),
    canonicalUrl: customData.Url,
    title: customData.Product_Name,
    contentMetadata: {
      sku: customData.Sku,
      ...(quantity !== undefined && { quantity }),
      price,
      productName: customData.Product_Name,
      productBrand: customData.Brand,
      productCategory: PRODUCT_CATEGORY,
      customMetadata: customData,
    },
  };
  return branch.logEvent({ name, contentItems: [contentItem], currency: currencyCode(), customData });
}

function requestedCombination({ combinations, default_combination: fallback }: Product, id?: string) {
  return (
    combinations?.find(({ _id }) => String(_id) === String(id)) ??
    (fallback && { ...fallback, price_after_discount: fallback.price_after_discount || fallback.price })
  );
}

export const branchEventViewItem = tracker((product: Product) =>
  report({
    name: 'VIEW_ITEM',
    product,
    combination: product.default_combination,
    extraData: {
      content_id: asText(product.slug),
      Quantity: '1',
      Combination_Name: variantText(product.default_combination) || 'Non - Specify',
    },
  }),
);

/** The content item counts one piece, whatever quantity was added. */
export const reportAddedToCart = (product: Product, combinationId: string | undefined, quantity: number) =>
  report({
    name: 'ADD_TO_CART',
    product,
    combination: requestedCombination(product, combinationId),
    extraData: { Quantity: asText(quantity), Event: 'ADD_TO_CART' },
    quantity: 1,
  });

export const reportAddedToWishlist = (product: Product, combinationId?: string) =>
  report({
    name: 'ADD_TO_WISHLIST',
    product,
    combination: requestedCombination(product, combinationId),
    quantity: 1,
  });
