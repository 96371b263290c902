import type { Order, OrderShipping } from '@/types/order';
import { withoutAbsent } from '../values';
import { PARSE_PRODUCT_PURCHASE } from './purchaseLines';

export type AnalyticsOrderPurchase = ReturnType<typeof PARSE_ORDER_PURCHASE>;

const PARSE_VOUCHER_PURCHASE = (order: Order) => ({
  free_shipping_voucher_applied: order.free_shipping_voucher_applied ?? '',
  extra_voucher_kp: order.extra_kp_voucher_info ?? '',
  voucher_applied: order.voucher_applied,
  voucher_automatic: (order.voucher_automatic ?? []).map((voucher) => ({
    id: voucher.id,
    name: voucher.name,
    type: voucher.type,
    reduction_percentage: voucher.deduction_percentage ?? voucher.reduction_percentage,
    reduction_amount: voucher.deduction_amount ?? voucher.reduction_amount,
  })),
});

const PARSE_PAYMENT_METHOD = (method: Order['payment_method']) => ({
  payment_method: { name: method?.name, code: method?.code, id: method?.id },
});

const PARSE_EXTRA_BAGS = (bags: Order['extra_bag_rules']) =>
  (bags ?? []).map((bag) => ({
    _id: bag._id,
    combination_id: bag.combination_id,
    ean_no: bag.ean_no,
    fee: bag.fee,
    id: bag.id,
    id_product: bag.id_product,
    name: bag.name,
    quantity: bag.quantity,
    reference_code: bag.reference_code,
  }));

const PARSE_FREE_PRODUCTS = (gifts: Order['free_products']) =>
  (gifts ?? []).map((gift) => ({
    brand: gift.brand,
    combination_id: gift.combination_id,
    ean_no: gift.ean_no,
    id: gift.id,
    id_voucher: gift.id_voucher,
    name: gift.name,
    quantity: gift.quantity,
    reference_code: gift.reference_code,
    variant: gift.variant,
    _id: gift._id,
  }));

const destination = (shipping?: OrderShipping) => ({
  address_id: shipping?.delivery_type === 'self_pick_up' ? shipping.id : shipping?.delivery_address?.id,
  shipping_type: shipping?.delivery_type,
});

export const PARSE_ORDER_PURCHASE = (order: Order) =>
  withoutAbsent({
    ...PARSE_VOUCHER_PURCHASE(order),
    ...PARSE_PAYMENT_METHOD(order.payment_method),
    order_id: order._id,
    products: PARSE_PRODUCT_PURCHASE(order.products),
    price: order.price,
    total_paid: order.total_paid,
    total_discount: order.total_discount,
    total_point: order.total_redeem_point,
    convenience_fee: order.convenience_fee,
    price_after_discount: order.price_after_discount,
    cart_id: order.cart_id,
    total_shipping: order.total_shipping,
    total_shipping_discount: order.total_shipping_discount,
    total_original_shipping: order.total_original_shipping,
    total_extra_charge: order.total_extra_charge,
    total_amount_after_extra: order.total_amount_after_extra,
    total_quantity: order.total_quantity,
    is_event: order.is_event,
    is_beauty_trovia: order.is_beauty_trovia,
    is_clearance: order.is_clearance,
    is_payment_method_change: order.is_payment_method_change,
    extra_bag_rules: PARSE_EXTRA_BAGS(order.extra_bag_rules),
    free_products: PARSE_FREE_PRODUCTS(order.free_products),
    shipping: destination(order.shipping),
    is_order_reseller: order.is_order_reseller,
    is_sbwe: order.is_sbwe,
    order_type: order.order_type,
    order_source: order.order_source,
  });
