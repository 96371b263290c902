import type { OrderedVariant, OrderPackItem, OrderProduct } from '@/types/orderProduct';
import { getCombinationAttributeValue } from '@/utils/variantTexts';

const PARSE_COMBINATION = (combination?: OrderedVariant) => ({
  id: combination?._id || combination?.id,
  name: combination?.tracker_combination_name || combination?.name,
  ean_no: combination?.ean_no ?? '',
  reference: combination?.reference ?? '',
  ...(combination?.attributes && { attributes: getCombinationAttributeValue(combination.attributes).text }),
});

const packedItem = ({ combination, product_id, quantity }: OrderPackItem) => ({
  combination_id: combination?.id ?? '',
  product_id,
  quantity,
});

// Defaults stand in for absent fields only: a null is reported as it came.
const purchaseLine = ({
  pack_detail,
  category_parent = '',
  category_child = '',
  category_grandchild = '',
  id,
  brand,
  name = '',
  combination,
  classification = '',
  reference_code = '',
  ean_no = '',
  quantity = 1,
  unit_price = 0,
  unit_price_after_discount = 0,
  product_price_rule_name = '',
  product_price_rule_id = '',
}: OrderProduct) => ({
  pack_detail: (pack_detail ?? []).map(packedItem),
  category_parent,
  category_child,
  category_grandchild,
  id: id ?? '',
  brand: brand?.name ?? '',
  name,
  combination: PARSE_COMBINATION(combination),
  classification,
  reference_code,
  ean_no,
  qty: quantity,
  unit_price,
  unit_price_after_discount,
  price_rule_name: product_price_rule_name,
  price_rule_id: product_price_rule_id,
});

export const PARSE_PRODUCT_PURCHASE = (lines?: OrderProduct[]) => (lines ?? []).map(purchaseLine);
