/*
 * Builds order records: orderLine makes a line from a product, billOf adds up lines and charges,
 * and moveOrder sets the state. buildOrder bills the given fields, lays them over the result and
 * lets moveOrder enter the first state. Later changes of state belong in moveOrder too, as it
 * keeps the display state, the processing state and the history in step. The amounts are worked
 * out once, when the order is built.
 */
import type { Order, OrderDisplayState } from '@/types/order';
import type { OrderProduct } from '@/types/orderProduct';
import type { Product, ProductCombination } from '@/types/product';
import { hash, idOf, newId } from '../../kit/random';
import { now } from '../../kit/time';
import type { Account, Market } from '../accounts';

export interface MemberOrder extends Order {
  user_id: string;
  market: Market;
  products: OrderProduct[];
  created_at: string;
  cancellation_reason?: string;
}

/** What one point is earned for. */
const SPEND_PER_POINT: Record<Market, number> = { id: 10_000, vn: 20_000 };

/**
 * Part points are dropped: 259,000 earns 25 in the id market and 12 in vn.
 */
export const pointsEarnedOn = (amount: number, market: Market) =>
  Math.floor(amount / SPEND_PER_POINT[market]);

/** The processing state behind a display state, where the two are named differently. */
const PROCESSING_STATE: Partial<Record<OrderDisplayState, string>> = {
  'Order in progress': 'Delivery Slip Printed',
  refund: 'Refund',
};

/**
 * The name leaves out non_specify, while the attributes keep it. They appear twice, spread on the
 * variant and under their own key.
 */
function orderedVariant({ _id, attributes = {}, images }: ProductCombination) {
  const { non_specify, ...real } = attributes;
  const name = Object.values(real).map((attribute) => attribute.name);
  return { id: _id, name: name.join(', '), ...attributes, attributes, images };
}

/** A line of an order, at the variant's present price. */
export function orderLine(
  product: Product,
  combination = product.default_combination,
  quantity = 1,
): OrderProduct {
  const [parent, child, grandchild] = product.categories ?? [];
  const reviewable = (item: Product) => ({
    name: item.name,
    brand: { name: item.brand?.name },
    combinations: item.combinations?.map(orderedVariant),
    is_active_in_review: item.is_active_in_review,
    is_reviewed: false,
  });

  // Pictures come from the variant if it has some, otherwise from the product. Without a variant
  // the line has no price, and lineTotal counts it as 0. Without a discount price the full price
  // stands in.
  return {
    id: product.id,
    ...reviewable(product),
    slug: product.slug,
    url: product.url_tavrine,
    reference_code: combination?.reference,
    images: combination?.images?.length ? combination.images : product.images,
    classification: product.classification,
    category_parent: parent?.name,
    category_child: child?.name,
    category_grandchild: grandchild?.name,
    combination: combination && orderedVariant(combination),
    quantity,
    price: combination?.price,
    price_after_discount: combination?.price_after_discount ?? combination?.price,
    is_pre_order: combination?.is_pre_order,
    delivery_date: combination?.preorder?.[0]?.delivery_date,
    pack_detail: product.pack_detail?.map((item) => ({
      _id: item._id,
      product_id: item.id,
      ...reviewable(item),
      combination: item.combinations?.map(orderedVariant)[0],
      quantity: item.quantity ?? 1,
    })),
  };
}

/**
 * A missing list or amount counts as 0.
 */
export const sum = <Item>(items: readonly Item[] | undefined, amount: (item: Item) => number | undefined) =>
  (items ?? []).reduce((total, item) => total + (amount(item) ?? 0), 0);

export const lineTotal = ({ price_after_discount = 0, quantity = 1 }: OrderProduct) =>
  price_after_discount * quantity;

function billOf(market: Market, order: Partial<Order>) {
  const {
    total_shipping = 0,
    total_discount = 0,
    total_redeem_point_discount = 0,
    convenience_fee = 0,
  } = order;
  const price = sum(order.products, lineTotal);
  const total_extra_charge = sum(order.extra_bag_rules, ({ fee }) => fee);
  const total_quantity = sum(order.products, ({ quantity }) => quantity);
  const charged = price + total_extra_charge + total_shipping + convenience_fee;
  const deducted = total_discount + total_redeem_point_discount + (order.total_shipping_discount ?? 0);
  // A given total stands; otherwise deductions cannot push it below 0. Lines of 200,000 with
  // 15,000 shipping and 20,000 discount come to 195,000, which earns 19 points in the id market.
  const total_paid = order.total_paid ?? Math.max(0, charged - deducted);

  return {
    price,
    price_after_discount: price - total_discount,
    total_extra_charge,
    total_amount_after_extra: price + total_extra_charge,
    total_shipping,
    total_original_shipping: total_shipping,
    total_discount,
    total_quantity,
    total_weight: total_quantity / 5,
    total_paid,
    earned_point: pointsEarnedOn(total_paid, market),
  };
}

/** Puts an order into a state and records the change. */
export function moveOrder(order: MemberOrder, state: OrderDisplayState, { at = now(), by = 'system' } = {}) {
  const name = PROCESSING_STATE[state] ?? state;
  order.kivo_state = state;
  order.state = { name };
  order.updated_at = at;
  // Set at each move, so the mark goes away when the order leaves Shipped, while shipped_at stays.
  order.can_package_received_order = state === 'Shipped';
  if (state === 'Shipped') order.shipped_at = at;
  // A new array, so a history list that came in with the fields is not changed.
  order.state_histories = [
    ...(order.state_histories ?? []),
    { to_status: { name }, created_at: at, status_changed_by_name: by },
  ];
  return order;
}

/**
 * An order record, not yet in the table. It waits for payment and its bill follows from its lines,
 * shipping and discounts; any field that is given stands.
 */
export function buildOrder(
  buyer: Pick<Account, '_id' | 'market'>,
  fields: Partial<MemberOrder>,
): MemberOrder {
  // The reference code, the cart id and the first history entry are derived from these, so they
  // need a value before the record is put together.
  const { _id = newId(), market = buyer.market, created_at = now(), kivo_state = 'Waiting payment' } = fields;
  // The given fields come last and so replace both the defaults and the bill. The reference code
  // is the market in capitals and the hash padded to ten digits: 1234567 in the id market gives
  // ID0001234567.
  const order = {
    _id,
    user_id: buyer._id,
    market,
    created_at,
    reference_code: market.toUpperCase() + String(hash(_id)).padStart(10, '0'),
    cart_id: idOf(`cart of order ${_id}`),
    order_type: 'On Sale',
    order_source: 'mobile_app',
    products: [],
    ...billOf(market, fields),
    ...fields,
  };
  return moveOrder(order, kivo_state, { at: created_at });
}
