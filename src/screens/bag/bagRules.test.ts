import { knownProduct } from '@sandbox/data/catalog/products';
import type { Cart, CartItem } from '@/types/cart';
import type { GiftProduct, GiftPromotion } from '@/types/offers';
import type { ShippingOption } from '@/types/shipping';
import { awaitsGift, nextStep } from './checkoutRules';
import { clipMessage, infoCardsOf } from './infoCards/infoCards';
import { isFSExceedStock } from './lines/lineRules';

const LINE: CartItem = { id: 1, quantity: 1, detail: {} };
const EGIFT_BAG: Cart = { products: [{ ...LINE, classification: 'egift' }] };
const regular: ShippingOption = { _id: 'r', type: 'regular', cost: 15_000, actual_shipping_fee: 15_000 };

test.each([
  [{ sold_quota: 10, total_quota: 10 }, 1, true],
  [{ sold_quota: 8, total_quota: 10, max_item: 0 }, 2, false],
  [{ sold_quota: 8, total_quota: 10, max_item: 0 }, 3, true],
  [{ sold_quota: 0, total_quota: 10, max_item: 2 }, 3, true],
])('a flash sale of %j refuses %i pieces: %s', (sale, quantity, refused) => {
  const line = {
    ...LINE,
    is_flashsale: true,
    product_price_rule_id: 'rule',
    discounts: [{ is_flashsale: true, ...sale }],
  };
  expect(isFSExceedStock(line, quantity)).toBe(refused);
});

test('checkout waits only for a mandatory gift that can be picked', () => {
  const offer = (gift: Partial<GiftProduct>, is_mandatory = true): GiftPromotion => ({
    is_mandatory,
    discount_info: {
      applied_free_products: [
        { ...knownProduct('gift', 'id'), is_applied_free_product: true, is_in_stock: true, ...gift },
      ],
    },
  });
  expect(awaitsGift({}, [offer({})])).toBe(true);
  expect(
    awaitsGift({}, [
      offer({ is_in_stock: false }),
      // It shows as sold out: waiting for it would end every checkout.
      offer({ available_quota: 0 }),
      offer({ is_applied_free_product: false }),
      offer({}, false),
    ]),
  ).toBe(false);
  expect(awaitsGift({}, [offer({}), offer({ is_picked: true }, false)])).toBe(false);
  expect(
    awaitsGift({ products: [{ ...LINE, applied_free_products_voucher_id: 'just picked' }] }, [offer({})]),
  ).toBe(false);
  expect(awaitsGift(EGIFT_BAG, [offer({})])).toBe(false);
  expect(awaitsGift({ is_beauty_trovia: true }, [offer({})])).toBe(false);
});

test.each<[string, Partial<Parameters<typeof nextStep>[0]>, string]>([
  ['pickup on offer', {}, 'deliveryChoice'],
  ['no pickup option', { options: { regular } }, 'checkout'],
  ['no store holds the bag', { isItemExistInStore: false }, 'checkout'],
  ['no address', { options: null }, 'deliveryChoice'],
  ['no address and no store', { options: null, isItemExistInStore: false }, 'addressForm'],
  ['Trovia', { cart: { is_beauty_trovia: true } }, 'checkout'],
  ['Trovia without an address', { cart: { is_beauty_trovia: true }, options: null }, 'addressForm'],
  ['a first order of an e-gift', { cart: EGIFT_BAG, options: null, hasOrdered: false }, 'checkout'],
  ['a later order of an e-gift', { cart: EGIFT_BAG, options: null }, 'addressForm'],
  ['unknown options', { options: null, haveOptionsFailed: true }, 'stay'],
  [
    'an e-gift, whatever the options',
    { cart: EGIFT_BAG, options: null, haveOptionsFailed: true },
    'checkout',
  ],
])('the way to checkout: %s', (_, change, step) => {
  const usual = {
    cart: {},
    options: { regular, self_pick_up: regular },
    haveOptionsFailed: false,
    hasOrdered: true,
    isItemExistInStore: true,
  };
  expect(nextStep({ ...usual, ...change })).toBe(step);
});

test('the info cards follow the phone, the kind of bag and the shipping rules', () => {
  const rules = { ...regular, free_shipping_rules: { max_discount: 20_000, min_order: 100_000 } };
  const types = (cart: Cart, option: ShippingOption, isVerified = true) =>
    infoCardsOf(cart, option, isVerified).map(({ type }) => type);

  expect(types({ ...EGIFT_BAG, gwp_error_message: 'Hi' }, rules, false)).toEqual(['verifyPhone', 'egift']);
  expect(types({ gwp_error_message: 'Hi' }, { ...regular, cost: 0 })).toEqual([
    'freeShipping',
    'giftMessage',
  ]);
  expect(types({}, { ...rules, cost: 0, free_shipping_voucher_applied: true })).toEqual([
    'shippingPromotion',
  ]);
  expect(types({}, { ...rules, cost: 0 })).toEqual([]);
  expect(types({ total_without_shipping: 300_000 }, rules)).toEqual([]);
  expect(infoCardsOf({ total_without_shipping: 60_000 }, rules, true)).toMatchObject([{ remaining: 40_000 }]);
});

test('only a gift message that was cut offers more', () => {
  expect(clipMessage('<p>A gift</p>')).toEqual({ html: 'A gift', hasMore: false });
  expect(clipMessage(`<p>${'A gift. '.repeat(25)}</p>`).hasMore).toBe(true);
});
