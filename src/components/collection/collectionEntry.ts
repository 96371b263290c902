import type { CollectionProductEntry } from '@/types/collection';
import type { Product } from '@/types/product';
import { coverOf } from '@/utils/products';

/** A product as a collection keeps it. */
export const collectionEntry = ({ id, name, images, brand }: Product): CollectionProductEntry => ({
  id,
  name,
  image: coverOf(images)?.url,
  manufacture_name: brand?.name,
});
