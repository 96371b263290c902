import { useStableCallback } from '@/hooks/useStableCallback';
import { Colors } from '@/theme';
import type { Product, ProductCombination } from '@/types/product';
import { shareStorySticker } from '../capture/capture';
import { useOffscreenCapture } from '../capture/useOffscreenCapture';
import { ProductShare } from './ProductShare';

/** A product page gives `handleIgShare` to its header and renders `stage`. */
export function useProductStory(product?: Product | null, combination?: ProductCombination | null) {
  const { capture, stage } = useOffscreenCapture();

  const handleIgShare = useStableCallback(async () => {
    const picture =
      product && (await capture(<ProductShare data={product} selectedCombination={combination} />));
    if (picture) await shareStorySticker(picture, Colors.PINK_LAVENDER_BLUSH);
  });

  return { handleIgShare, stage };
}
