import type { CartCombination, CartItem, CartLineRequest } from '@/types/cart';
import { found } from '../../kit/answers';
import type { Market } from '../accounts';
import { variantPrice } from '../catalog/prices';
import { findProduct } from '../catalog/products';
import type { StoredLine } from './carts';
import { flashSaleRuleOf, SPECIAL_PRICE_PERCENTAGE, troviaPrice } from './priceRules';

export function variantOf(
  market: Market,
  { id, combination_id }: Pick<CartLineRequest, 'id' | 'combination_id'>,
) {
  const product = found(findProduct(market, id), 'Product');
  const combination = found(
    product.combinations.find(({ _id }) => _id === combination_id),
    'Variant',
  );
  return { product, combination };
}

/** The variant at the price that this line pays for it. */
function pricedVariant(market: Market, line: StoredLine): CartCombination {
  const { combination } = variantOf(market, line);
  const less = (percentage: number) => ({
    ...combination,
    ...variantPrice(combination.price, { percentage }),
  });

  if (line.is_applied_free_product) return less(100);
  if (line.is_special_price) return less(SPECIAL_PRICE_PERCENTAGE);
  if (line.aurelot_id) {
    const values = troviaPrice(combination.price);
    const [points, amount] = line.buy_option === 'point' ? [values.value_point, 0] : [0, values.value_amount];
    const totals = { total_value_point: points * line.quantity, total_value_amount: amount * line.quantity };
    return { ...combination, ...variantPrice(amount), ...values, ...totals };
  }
  const sale = flashSaleRuleOf(market, line.combination_id);
  return sale ? less(sale.percentage) : combination;
}

function flashSaleFields(market: Market, line: StoredLine) {
  const rule = line.aurelot_id ? undefined : flashSaleRuleOf(market, line.combination_id);
  if (!rule) return { is_flashsale: false };
  const { _id, sold_quota, total_quota, max_item } = rule;
  return {
    is_flashsale: true,
    product_price_rule_id: _id,
    discounts: [{ is_flashsale: true, sold_quota, total_quota, max_item }],
  };
}

export function cartItem(market: Market, line: StoredLine): CartItem {
  const { product } = variantOf(market, line);
  const { brand, name, slug, classification, categories, is_dangerous } = product;
  const combination = pricedVariant(market, line);

  return {
    ...line,
    ...flashSaleFields(market, line),
    detail: { brand, name, slug, combination, image: combination.images?.[0] },
    classification,
    categories,
    is_dangerous,
    stock: combination.stock,
    is_available: combination.is_active_in_tavrine,
    is_pre_order: combination.is_pre_order,
    preorder: combination.preorder,
    price: combination.price * line.quantity,
    price_after_discount: (combination.price_after_discount ?? combination.price) * line.quantity,
    total_point: combination.total_value_point,
    pack_detail: line.pack?.map((member) => {
      const inside = variantOf(market, member);
      return { ...member, detail: { name: inside.product.name, combination: inside.combination } };
    }),
  };
}
