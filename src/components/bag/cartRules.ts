import type { Cart, CartCombination } from '@/types/cart';
import { getCombinationAttributeValue } from '@/utils/variantTexts';

/** What one point is worth in the local currency. */
export const POINT_VALUE = 100;

export const hasEGift = (cart?: Cart | null) =>
  cart?.products?.some((line) => line.classification === 'egift') ?? false;

/** "size : 30 ml - shade : Rose" */
export const variantText = (combination?: CartCombination) =>
  getCombinationAttributeValue(combination?.attributes, {
    keyLabels: true,
    joiner: ' - ',
    reversedKeys: true,
    hideValues: true,
  }).text;
