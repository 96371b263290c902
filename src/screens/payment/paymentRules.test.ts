import type { Order, OrderDisplayState } from '@/types/order';
import type { PaymentChoice } from '@/types/payment';
import { claimOf, pageAfterIssuer } from './card/issuerPage';
import { retryRequest } from './card/retryRequest';
import { editPaymentRequest, voucherDiscount, withoutVoucher } from './change/editPaymentRequest';
import { pageAfterOrder } from './processing/pageAfterOrder';

const orderIn = (kivo_state: OrderDisplayState, code = ''): Order => ({
  _id: 'o',
  kivo_state,
  payment_method: { code },
});
const CARD = { card_number: '4111', card_exp_month: '12', card_exp_year: '2099', card_cvv: '123' };
const CARD_METHOD = { id_payment_method: 'm', payment_method: 'credit_debit_card', payment_type: 'Card' };
const onTheWire = (body: object) => JSON.parse(JSON.stringify(body));

test.each([
  ['credit_debit_card', 'Cancelled', 'CreditCardFailedFormScreen'],
  ['credit_debit_card', 'Payment accepted', 'CreditCardScreen'],
  ['cash', 'Waiting payment', 'PaymentSuccessScreen'],
  ['gift_card', 'Payment accepted', 'PaymentSuccessScreen'],
  ['gift_card', 'Waiting payment', 'WaitingforPaymentScreen'],
  ['gopay', 'Cancelled', 'WaitingforPaymentScreen'],
] as const)('a %s order in state %s goes to %s', (code, state, page) => {
  expect(pageAfterOrder(orderIn(state, code))).toBe(page);
});

test.each([
  ['Card is authenticated', undefined, 'WaitingforPaymentScreen'],
  ['Card is authenticated', 'Payment accepted', 'PaymentSuccessScreen'],
  ['Card is authenticated', 'Cancelled', 'CreditCardFailedFormScreen'],
  ['Card is not authenticated', 'Expired', 'WaitingforPaymentScreen'],
  ['Enter your code', 'Expired', 'WaitingforPaymentScreen'],
  ['Your CARD was not authenticated', 'Waiting payment', 'CreditCardFailedFormScreen'],
  ['Your card could not be authenticated', 'Waiting payment', 'CreditCardFailedFormScreen'],
  ["This card hasn't been authenticated", 'Waiting payment', 'CreditCardFailedFormScreen'],
  ['Your card cannot be authenticated', 'Waiting payment', 'CreditCardFailedFormScreen'],
  ['Card: do not close this page until it is authenticated', undefined, 'WaitingforPaymentScreen'],
  ['Card not authenticated', 'Payment accepted', 'PaymentSuccessScreen'],
  ['Card holder, please note: do not share this code', 'Waiting payment', undefined],
  ['Card unauthenticated', 'Waiting payment', undefined],
  ['Check your card\nNot you?', 'Waiting payment', undefined],
] as const)('the issuer says %j and the payment service %s: %s', (text, state, page) => {
  expect(pageAfterIssuer(state ? orderIn(state) : null, claimOf(text))).toBe(page);
});

test('a card retry keeps the pickup store and never charges an abandoned saved card', () => {
  const shipping = {
    delivery_type: 'self_pick_up',
    pick_up_store: { name: 'Mall' },
    delivery_address: { id: 'a' },
  };
  const body = retryRequest({ _id: 'o', shipping }, CARD, {
    ...CARD_METHOD,
    save_token_id: 't',
    source: 'ios',
  });
  expect(body).toMatchObject({ ...CARD, pick_up_store: { name: 'Mall' }, save_token_id: undefined });
  expect(body.shipping).toEqual({ shipping_type: 'self_pick_up' });
});

test.each<[Partial<PaymentChoice>, object]>([
  [
    { save_token_id: 't', card_number: '41-11' },
    { save_token_id: 't', card_number: '41-11', card_cvv: '999' },
  ],
  [
    { ...CARD, save_cc: true },
    { ...CARD, save_cc: true, is_omnichannel: false },
  ],
  [
    { payment_method: 'bank_transfer', tavrine: { bank_id: 'b' }, account_number: '1' },
    { tavrine: { bank_id: 'b' } },
  ],
])('a change to %j sends only what it needs, and gives up the bank promotion', (choice, fields) => {
  const order = { _id: 'o', cart_id: 'c', total_paid: 90, voucher_bank_promo: { id: 'p', amount: 10 } };
  const method = { _id: 'm', code: 'credit_debit_card', name: 'Card' };
  const body = editPaymentRequest(order, {
    method,
    used: { ...CARD_METHOD, ...choice },
    keepVoucher: true,
    cvv: '999',
  });
  expect(onTheWire(body)).toEqual({
    ...CARD_METHOD,
    ...fields,
    cart_id: 'c',
    total_price: 100,
    is_payment_method_change: true,
    is_remove_bank_promo: true,
    is_remove_voucher: false,
    midtrans_type: 'direct',
    remove_bank_promotion_id: 'p',
  });
});

test.each([
  ['on the products, though the delivery is free', { total_discount: 15, total_shipping: 0 }, 15, 0],
  [
    'beside a bank promotion',
    { total_discount: 25, total_shipping: 12, voucher_bank_promo: { amount: 10 } },
    15,
    12,
  ],
  ['for the delivery alone', { total_discount: 0, total_shipping: 0 }, 0, 15],
  [
    'for the delivery, beside a bank promotion',
    { total_discount: 10, total_shipping: 0, voucher_bank_promo: { amount: 10 } },
    0,
    15,
  ],
])('a voucher %s: what it takes off, and what the delivery costs without it', (_, bill, discount, fee) => {
  const order = { _id: 'o', total_paid: 100, voucher_applied: { code: 'V', amount: 15 }, ...bill };
  expect(voucherDiscount(order)).toBe(discount);
  expect(withoutVoucher(order)).toMatchObject({ total_paid: 115, total_shipping: fee });
});
