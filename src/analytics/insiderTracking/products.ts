/*
 * Maps products, bag lines and ordered lines to the one InsiderProduct shape that the reports
 * send. PARSE_INSIDER_PRODUCT extends basicProduct with attributes of a variant, while
 * bagLineProduct and purchasedProduct read records of their own shape. Missing texts become empty
 * and missing amounts 0 through the helpers in values.ts. The vietnam flag sets the currency in
 * all of them.
 */
import type { CartItem } from '@/types/cart';
import type { CategoryRef } from '@/types/category';
import type { Order } from '@/types/order';
import type { OrderedVariant, OrderProduct } from '@/types/orderProduct';
import type { Product, ProductCombination } from '@/types/product';
import type { InsiderProduct } from '@/types/trackers';
import { getCombinationAttributeValue } from '@/utils/variantTexts';
import { asAmount, asText, currencyCode } from '../values';

/**
 * A missing list gives ['undefined'], but an empty list stays empty and a category without a name
 * gives an empty text.
 */
export const PARSE_INSIDER_TAXONOMY = (categories?: CategoryRef[]) =>
  categories?.map(({ name }) => asText(name)) ?? ['undefined'];

export const basicProduct = (product: Product, vietnam: boolean): InsiderProduct => ({
  id: asText(product.id),
  name: asText(product.name),
  taxonomy: PARSE_INSIDER_TAXONOMY(product.categories),
  imageUrl: asText(product.images?.[0]?.url),
  price: asAmount(product.price ?? product.default_combination?.price),
  currency: currencyCode(vietnam),
});

export function PARSE_INSIDER_PRODUCT(
  product: Product,
  vietnam: boolean,
  chosen?: ProductCombination | null,
): InsiderProduct {
  const basic = basicProduct(product, vietnam);
  // Null and undefined both mean that no variant was chosen, and the default one steps in.
  const combination = chosen ?? product.default_combination;
  const variant = getCombinationAttributeValue(combination?.attributes);
  // The two markets keep their stock in separate fields, so the flag's name is picked once and
  // then read from the product or the combination.
  const stockFlag = vietnam ? 'is_out_of_stock_tavrine_vn' : 'is_out_of_stock_tavrine';
  // A chosen combination speaks for itself; otherwise the product's own values come first.
  const own = chosen ? undefined : product;
  // A chosen combination without a price gives 0; it does not fall back to the product's price.
  const price = chosen ? asAmount(chosen.price) : basic.price;
  return {
    ...basic,
    price,
    attributes: {
      url: product.url_tavrine,
      [variant.keyname]: variant.text,
      brand_name: product.brand?.name || 'undefined',
      unit_sale_price: own?.price_after_discount || combination?.price_after_discount || price,
      combination_id: combination?._id,
      is_out_of_stock: own?.[stockFlag] ?? combination?.[stockFlag],
    },
  };
}

/**
 * The price uses ||, so a total_price of 0 gives way to price_after_discount, and 0 remains when
 * both are missing.
 */
export const bagLineProduct = (
  { id, detail, categories, quantity }: CartItem,
  vietnam: boolean,
): InsiderProduct => ({
  id: asText(id),
  name: asText(detail?.name),
  taxonomy: PARSE_INSIDER_TAXONOMY(categories),
  imageUrl: asText(detail?.image?.url),
  price: asAmount(detail?.combination?.total_price || detail?.combination?.price_after_discount),
  currency: currencyCode(vietnam),
  quantity,
});

const ATTRIBUTE_KEYS = ['shade', 'size', 'variant', 'non_specify'];

/**
 * Attributes may sit directly on the ordered combination or under its attributes key, and the
 * direct ones win. { id: 'v1', size: '4 g' } gives { size: '4 g' }; with no such key,
 * combination.attributes is used.
 */
function orderedAttributes(combination?: OrderedVariant) {
  const own = Object.entries(combination ?? {}).filter(([key]) => ATTRIBUTE_KEYS.includes(key));
  return own.length > 0 ? Object.fromEntries(own) : combination?.attributes;
}

function deliveryRegions({ shipping }: Order) {
  // Spreading undefined adds no keys, so an order picked up carries no region at all. A delivered
  // order without an address still gets the three keys, with empty texts.
  if (shipping?.delivery_type === 'self_pick_up') return undefined;
  const address = shipping?.delivery_address;
  return {
    country: asText(address?.country?.name),
    city: asText(address?.city?.name),
    district: asText(address?.district?.name),
  };
}

/**
 * The ids, prices and variant come from the line, while shipping cost, payment method, total and
 * subtotal belong to the whole order and so repeat on each of its lines.
 */
export function purchasedProduct(line: OrderProduct, order: Order, vietnam: boolean): InsiderProduct {
  const variant = getCombinationAttributeValue(orderedAttributes(line.combination));
  return {
    id: asText(line.id),
    name: asText(line.name),
    taxonomy: [line.category_parent, line.category_child, line.category_grandchild].map(asText),
    imageUrl: asText(line.images?.[0]?.url),
    price: asAmount(line.unit_price),
    currency: currencyCode(vietnam),
    quantity: line.quantity,
    shippingCost: order.total_shipping,
    attributes: {
      url: line.url,
      payment_method: order.payment_method?.name,
      [variant.keyname]: variant.text,
      total: order.total_paid,
      subtotal: order.total_amount_after_extra,
      combination_id: line.combination?.id,
      unit_sale_price: line.price_after_discount,
      brand_name: asText(line.brand?.name),
      ...deliveryRegions(order),
    },
  };
}
