import type { EditPaymentRequest, PlaceOrderRequest } from '@/types/payment';
import { dropLapsedOffers } from '../../data/cart/bill';
import { carts, ownCart, type StoredCart } from '../../data/cart/carts';
import { orderOfCart } from '../../data/cart/orderOfCart';
import { flashSaleRuleOf } from '../../data/cart/priceRules';
import { presentProducts } from '../../data/catalog/presentation';
import { findProduct } from '../../data/catalog/products';
import { type MemberOrder, moveOrder } from '../../data/orders/buildOrder';
import { orders, ordersOf, ownOrder } from '../../data/orders/orders';
import { type BankOffer, bankOfferById } from '../../data/payment/bankPromotions';
import { checkedPayment, type Payment, providerAnswer, startPayment } from '../../data/payment/payments';
import { changePoints } from '../../data/points';
import { found, refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { paged } from '../../kit/list';
import { newId } from '../../kit/random';

function checkTotal(shown: number | undefined, due = 0) {
  if (shown !== due)
    refuse(422, 'TOTAL_CHANGED', 'The total of your order has changed. Please check it again');
}

function checkMethod({ method, number = '' }: Payment, order: MemberOrder, offer?: BankOffer) {
  if (method.code === 'gift_card' && order.total_paid)
    refuse(422, 'INVALID_PAYMENT_METHOD', 'Please choose a payment method');
  if (method.code === 'cash_on_delivery' && !order.shipping?.is_delivery_shipping) {
    refuse(422, 'INVALID_PAYMENT_METHOD', 'Cash on delivery needs a delivery');
  }
  if (offer && (offer.method !== method.code || offer.bin_codes?.every((bin) => !number.startsWith(bin)))) {
    refuse(
      422,
      'PROMOTION_NOT_APPLICABLE',
      'Promo yang kamu pilih tidak berlaku untuk metode pembayaran ini',
    );
  }
}

/** What was not ordered stays, in a cart of its own. */
function closeCart(cart: StoredCart, ordered: { combination_id?: string }[]) {
  const { user_id, market, address_id } = cart;
  const lines = cart.lines.filter(
    (line) => !ordered.some(({ combination_id }) => combination_id === line.combination_id),
  );
  carts.remove((other) => other === cart);
  carts.add(dropLapsedOffers({ _id: newId(), user_id, market, address_id, lines }));
}

function placeOrder(call: Call, request: Partial<PlaceOrderRequest>) {
  const { member, market } = call;
  const cart = ownCart(call);
  if (cart._id !== request.cart_id) refuse(404, 'NOT_FOUND', 'Cart not found');

  const { order, items, bankOffer } = orderOfCart(member, cart, request);
  const payment = checkedPayment(member, market, request);
  const points = (order.total_point ?? 0) + (order.total_redeem_point ?? 0);
  checkTotal(request.total_price, order.total_paid);
  checkMethod(payment, order, bankOffer);

  if (points > 0) {
    const { _id: id, is_beauty_trovia } = order;
    changePoints(member, 'redeem', -points, { is_beauty_trovia, object: { type: 'order', id } });
  }
  for (const { combination_id = '', quantity, is_flashsale } of items) {
    const sale = is_flashsale && flashSaleRuleOf(market, combination_id);
    if (sale) sale.sold_quota += quantity;
  }
  closeCart(cart, items);
  return startPayment(orders.add(order), payment);
}

const paymentFailed = (order: MemberOrder) => order.state?.name === 'Payment Failure';

function retryCard({ member, market }: Call, request: Partial<PlaceOrderRequest>) {
  const order = found(
    ordersOf(member).find(
      (row) =>
        row.cart_id === request.cart_id && (paymentFailed(row) || row.kivo_state === 'Waiting payment'),
    ),
    'Order',
  );
  const payment = checkedPayment(member, market, request);
  checkTotal(request.total_price, order.total_paid);
  checkMethod(payment, order, bankOfferById(market, order.voucher_bank_promo?.id));
  return startPayment(order, payment);
}

function unpaidOrder(call: Call) {
  const order = ownOrder(call, call.param('id'));
  const isUnpaid = order.kivo_state === 'Waiting payment' || paymentFailed(order);
  return isUnpaid ? order : refuse(422, 'ORDER_NOT_PAYABLE', 'This order no longer waits for payment');
}

export const routes: Routes = {
  'POST /users/me/orders': (call) => {
    const request = call.body<PlaceOrderRequest>();
    return request.is_retry ? retryCard(call, request) : placeOrder(call, request);
  },

  'GET /order/:id': (call) => ownOrder(call, call.param('id')),

  'POST /order/:id/edit-payment': (call) => {
    const order = unpaidOrder(call);
    if (order.is_payment_method_change)
      refuse(422, 'ALREADY_CHANGED', 'The payment method can be changed only once');

    const request = call.body<EditPaymentRequest>();
    const payment = checkedPayment(call.member, call.market, request);
    const bankAmount = order.voucher_bank_promo?.amount ?? 0;
    checkTotal(request.total_price, (order.total_paid ?? 0) + bankAmount);
    checkMethod(payment, order);

    const givenUp = bankAmount + (request.is_remove_voucher ? (order.voucher_applied?.amount ?? 0) : 0);
    order.total_paid = (order.total_paid ?? 0) + givenUp;
    order.total_discount = (order.total_discount ?? 0) - givenUp;
    order.price_after_discount = (order.price_after_discount ?? 0) + givenUp;
    order.voucher_bank_promo = undefined;
    if (request.is_remove_voucher) order.voucher_applied = undefined;
    order.is_payment_method_change = true;
    return startPayment(order, payment);
  },

  'PUT /order/:id/retry': (call) => {
    const order = unpaidOrder(call);
    if (paymentFailed(order)) moveOrder(order, 'Waiting payment');
    return Object.assign(order, providerAnswer(order), { is_retry_payment: false }).payment_response;
  },

  'GET /users/me/recently-bought': (call) => {
    const received = ordersOf(call.member).filter((order) => order.kivo_state === 'Delivered');
    const ids = new Set(received.flatMap((order) => order.products.map(({ id }) => id)));
    const products = [...ids].flatMap((id) => findProduct(call.market, id) ?? []);
    return paged(
      presentProducts(products, call).filter(
        (product) => product.is_active_in_review && !product.is_reviewed,
      ),
      call,
    );
  },
};
