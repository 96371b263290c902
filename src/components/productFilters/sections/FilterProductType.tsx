import type { ProductType } from '@/types/filters';
import { FilterSection, inset, Tick } from './FilterSection';

const TYPES: [ProductType, string][] = [
  ['is_all_product', 'All Products'],
  ['is_pre_order', 'Pre-Order'],
  ['is_bundle', 'Bundle'],
];

interface FilterProductTypeProps {
  chosen: ProductType;
  /** Without it the texts stay in English. */
  translate?: (text: string) => string;
  onPress: (type: ProductType) => void;
}

export const FilterProductType = ({ chosen, translate = String, onPress }: FilterProductTypeProps) => (
  <FilterSection title={translate('Product')}>
    {TYPES.map(([type, label]) => (
      <Tick
        key={type}
        label={translate(label)}
        checked={type === chosen}
        style={inset}
        onPress={() => onPress(type)}
      />
    ))}
  </FilterSection>
);
