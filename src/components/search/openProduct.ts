import type { Navigation } from '@/types/navigation';
import type { Product } from '@/types/product';

export function openProduct(
  navigation: Pick<Navigation, 'navigate'>,
  { _id, name, slug, classification }: Product,
  referrer?: { isSearchInitial?: boolean },
) {
  const params = { id: _id, title: name, slug, ...referrer };
  if (classification === 'egift') navigation.navigate('ProductDetailEGiftStepOneScreen', params);
  else navigation.navigate('ProductDetailScreen', params);
}
