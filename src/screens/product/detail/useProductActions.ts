import { useAddToBag } from '@/components';
import type { Product, ProductCombination } from '@/types/product';
import { needsPackChoice } from '@/utils/products';
import { showErrorToast } from '@/utils/toast';
import { useReviewStart } from '../common/useReviewStart';

export function useProductActions(
  product: Product,
  selected: ProductCombination | undefined,
  showSelector: () => void,
) {
  const bag = useAddToBag();
  const review = useReviewStart(product);

  function alertToast() {
    showErrorToast('Ups! Kamu belum memilih variasi produk');
    showSelector();
  }

  function add(buyNow: boolean) {
    if (!selected) return alertToast();
    const isFromDetail = needsPackChoice(product);
    bag.add(product, { combination: selected, isFromDetail, buyNow, track: {}, withSuggestions: true });
  }

  function startReview() {
    if (selected) review.rate(selected);
    else if (product.combinations?.length) review.chooseVariant();
    else alertToast();
  }

  return {
    onAdd: () => add(false),
    onBuyNow: () => add(true),
    onNotify: () => bag.notify(product, { combination: selected ?? null, withSuggestions: true }),
    isAdding: (buyNow: boolean) => bag.isAdding(product, { combination: selected, buyNow }),
    onAddReview: () => review.asMember(startReview),
  };
}
