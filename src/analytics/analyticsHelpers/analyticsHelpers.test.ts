import { bareProduct, order, otherVariant, product } from '@test/trackedRecords';
import { PARSE_PRODUCT } from './product';
import { PARSE_ORDER_PURCHASE } from './purchase';
import { PARSE_ROUTES, productReferrer } from './routes';
import { PARSE_SEARCH } from './search';

test.each([
  [['ReviewScreen', 'BrandsScreen', 'ProductDetailScreen'], 'BrandsReviewScreen'],
  [['ShopScreen', 'BrandsScreen', 'ProductDetailScreen'], 'BrandsScreen'],
  [['ShopScreen'], ''],
])('the stack %j came from "%s"', (names, expected) => {
  expect(PARSE_ROUTES(names.map((name) => ({ name })))).toBe(expected);
});

test.each([
  [{ isProductTrending: true, isSearchInitial: true, source: 'BagScreen' }, 'Trending Now'],
  [{ source: 'BagScreen' }, 'My Shopping Bag Page'],
  [{ source: 'LoginScreen' }, 'LoginScreen'],
  [{}, ''],
])('the referrer of %j is "%s"', (referral, expected) => {
  expect(productReferrer(referral)).toBe(expected);
});

test('a product is reported with its own variant, the chosen one, or none', () => {
  expect(PARSE_PRODUCT(product)).toEqual({
    category_parent: 'Makeup',
    category_child: 'Lips',
    category_grandchild: '',
    pack_detail: [],
    id: 7,
    brand: 'Aster',
    name: 'Lip Tint',
    classification: 'sellable_products',
    out_of_stock: false,
    reference: 'LT-1',
    ean: '899001',
    price: 100_000,
    combination_id: 'v1',
    combination_name: 'shade : Rose, size : 4 g',
  });
  expect(PARSE_PRODUCT(product, 'viewProduct', otherVariant)).toMatchObject({
    out_of_stock: true,
    combination_id: 'v2',
    price: 120_000,
  });
  expect(Object.keys(PARSE_PRODUCT(bareProduct, 'add_to_cart', null))).toEqual([
    'pack_detail',
    'id',
    'brand',
    'name',
    'classification',
  ]);
});

test('a purchase renames its totals, drops absent ones and names where it goes', () => {
  const purchase = PARSE_ORDER_PURCHASE(order);
  expect(purchase).toMatchObject({
    order_id: 'o1',
    total_point: 50,
    voucher_automatic: [{ id: 'va1', reduction_amount: 5000 }],
    products: [
      { qty: 2, unit_price_after_discount: 0, combination: { id: 'v1', name: 'Rose 4 g', ean_no: '' } },
    ],
    shipping: { address_id: 'home', shipping_type: 'regular' },
  });
  expect(purchase).not.toHaveProperty('cart_id');

  const pickUp = { ...order.shipping, delivery_type: 'self_pick_up' };
  expect(PARSE_ORDER_PURCHASE({ _id: 'o2', shipping: pickUp, products: [{ id: 1 }] })).toMatchObject({
    shipping: { address_id: 'store-1' },
    products: [{ qty: 1, brand: '' }],
  });
});

test('a search sets only the flag of the tapped suggestion', () => {
  const search = PARSE_SEARCH({
    keyword: 'serum',
    suggested_brand_click: true,
    recently_search_click: undefined,
  });
  expect(search).toMatchObject({
    search_result: false,
    suggested_brand_click: true,
    recently_search_click: false,
  });
  expect(search).not.toHaveProperty('total_search_result');
});
