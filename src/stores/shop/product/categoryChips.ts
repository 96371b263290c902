import type { CategoryChip } from '@/types/category';
import type { Product } from '@/types/product';
import { removeKeyDuplicatesValue } from '@/utils/lists';

export const ALL_CHIP: CategoryChip = { type: 'All', value: 'All', name: 'All' };

const categoryOf = ({ default_category, categories }: Product) =>
  default_category?.id ? default_category : categories?.at(-1);

/** The chips that follow from recently viewed products, the newest of which comes first. */
export function getCategoryForAllProduct(viewed: Product[]): CategoryChip[] {
  const [newest] = viewed;
  const parent = newest?.parent_category;
  const categories = viewed.map(categoryOf);
  const closest = categories.find((category) => !category || category.id !== parent?.id);

  const head = [closest, parent].flatMap((category) => (category?.id ? category : []));
  const others = categories
    .slice(1)
    .flatMap((category) => (category && category.id !== parent?.id ? category : []));
  const toChip = ({ id, name }: { id: string; name: string }): CategoryChip => ({
    type: 'category',
    id,
    name,
  });

  return [
    ALL_CHIP,
    ...head.map(toChip),
    ...(newest?.brand ? [{ type: 'brand', id: newest.brand.id, name: newest.brand.name } as const] : []),
    ...removeKeyDuplicatesValue(others, ['name', 'id'])
      .slice(0, head.length === 1 ? 3 : 2)
      .map(toChip),
  ];
}
