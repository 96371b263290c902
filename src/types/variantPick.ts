import type { PackLine } from './cart';
import type { CombinationAttributes, ProductImage } from './product';
import type { TroviaCombination, TroviaProduct } from './trovia';

export interface ListedAttribute {
  attribute_group?: string | { name?: string };
  attrribute_group_id?: string | number;
  name?: string;
  color_value?: string;
}

/** A variant as the catalog names its fields, or as some other services do. */
export interface ListedCombination extends Omit<TroviaCombination, '_id' | 'attribute'> {
  _id?: string;
  mongo_id?: string;
  products_combinations_image?: ProductImage[];
  attribute?: CombinationAttributes | ListedAttribute[];
}

/** A product, a pack's member or a Trovia product, as the variant sheet takes it. */
export interface ChoosableProduct extends Omit<TroviaProduct, 'combinations'> {
  combinations?: ListedCombination[];
}

/** One product's variant. The optional members are there only when the user was asked. */
export interface CombinationPick extends PackLine {
  combination?: TroviaCombination;
  aurelot_id?: string;
  data?: TroviaProduct;
  selectedCombination?: TroviaCombination;
}
