/*
 * Fetches recommended products and reports clicks on them. The fetch is not wrapped by tracker, so
 * its failures reach the caller, unlike those of a click.
 */
import { insider } from '@/platform/insider';
import type { Product } from '@/types/product';
import { valueAt } from '@/utils/records';
import { tracker } from '../tracker';
import { basicProduct } from './products';

/** The ids of the recommended products. Both markets ask in the Indonesian locale and currency. */
export async function insiderGetSmartReco(recommendationId: string): Promise<unknown[]> {
  // Missing data means no recommendations, but data that is present and not a list is an error.
  const items = valueAt(await insider.getSmartRecommendation(recommendationId, 'id_ID', 'IDR'), 'data') ?? [];
  if (!Array.isArray(items)) throw new Error('The recommendation cannot be read');
  return items.map((item) => valueAt(item, 'groupcode'));
}

export const insiderClickRecomendation = tracker((product: Product, vietnam: boolean) => {
  // A product that did not come from a recommendation has no id to report.
  if (!product.recomendationId) return;
  insider.clickSmartRecommendationProduct(product.recomendationId, basicProduct(product, vietnam));
});
