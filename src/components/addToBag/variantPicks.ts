import type { TroviaCombination, TroviaProduct } from '@/types/trovia';
import type {
  ChoosableProduct,
  CombinationPick,
  ListedAttribute,
  ListedCombination,
} from '@/types/variantPick';
import { hasSeveralVariants } from '@/utils/products';

const attributesOf = (list: ListedAttribute[]) =>
  Object.fromEntries(
    list.map(({ attribute_group: group, attrribute_group_id, name, color_value }) => [
      typeof group === 'string' ? group : group?.name,
      { my_kivo_sql_id: attrribute_group_id, name, value: color_value },
    ]),
  );

function inCatalogForm({ attribute, ...listed }: ListedCombination): TroviaCombination {
  return {
    ...listed,
    _id: listed._id ?? listed.mongo_id ?? '',
    images: listed.images ?? listed.products_combinations_image,
    attributes: listed.attributes ?? (Array.isArray(attribute) ? attributesOf(attribute) : attribute),
  };
}

/** The products to ask about, and the picks of those that leave no choice. */
export function planPicks(data: ChoosableProduct[]) {
  const products = data.map(
    (product): TroviaProduct => ({ ...product, combinations: product.combinations?.map(inCatalogForm) }),
  );
  const given = products.flatMap(({ id, combinations }): CombinationPick[] =>
    combinations && combinations.length < 2
      ? [{ combination_id: combinations[0]?._id, id, quantity: 1, combination: combinations[0] }]
      : [],
  );
  return { steps: products.filter(hasSeveralVariants), given };
}

export const chosenPick = (data: TroviaProduct, combination: TroviaCombination): CombinationPick => ({
  combination_id: combination._id,
  id: data.id,
  quantity: 1,
  aurelot_id: combination.id_aurelot ?? '',
  data,
  selectedCombination: combination,
  combination,
});
