import type { Product, ProductCombination } from '@/types/product';
import { reviewPagePrice } from '../reviewPage/reviewPagePrice';
import { flashSaleStock, pictureBadges, priceTexts } from './productFacts';

const variant = (fields: Partial<ProductCombination> = {}): ProductCombination => ({
  _id: 'v',
  price: 1000,
  stock: 9,
  ...fields,
});
const product = (fields: Partial<Product> = {}): Product => ({
  _id: 'p',
  id: 1,
  name: 'Tint',
  slug: 'tint',
  ...fields,
});

test('without a variant the ranges show, struck only with a discount range', () => {
  const ranges = { price_range: 'Rp 10 - Rp 20', price_after_discount_range: 'Rp 5 - Rp 10' };
  expect(priceTexts(product(ranges))).toEqual({ price: 'Rp10 - Rp20' });
  expect(priceTexts(product({ ...ranges, discount_range: '50%' }))).toEqual({
    price: 'Rp10 - Rp20',
    sale: 'Rp5 - Rp10',
    discount: '50%',
  });
});

test.each<[Partial<ProductCombination>, object, object | undefined]>([
  [{ price_after_discount: 1000, deduction_type: 'percentage', deduction_percentage: 0 }, {}, undefined],
  [
    { price_after_discount: 850, deduction_type: 'percentage', deduction_percentage: 15 },
    { sale: 'Rp850', discount: '-15%' },
    { price: 'Rp850', label: '[-15%]' },
  ],
  [
    { price_after_discount: 800, deduction_type: 'amount', deduction_amount: 200 },
    { sale: 'Rp800', discount: '-Rp200' },
    { price: 'Rp800', label: '[-Rp200]' },
  ],
  [
    { price_after_discount: 800, deduction_type: 'amount', deduction_amount: 0 },
    { sale: 'Rp800' },
    undefined,
  ],
])('the price of %j on both pages', (fields, inShop, onReviewPage) => {
  expect(priceTexts(product(), variant(fields))).toEqual({ price: 'Rp1.000', ...inShop });
  expect(reviewPagePrice(variant(fields)).sale).toEqual(onReviewPage);
});

test('an only variant leaves the badges to its product; one of several decides', () => {
  const selected = variant({ is_new: true, is_sale: true, deduction_amount: 200 });
  expect(pictureBadges(product({ combinations: [selected] }), selected)).toEqual({ isNew: false });
  expect(pictureBadges(product({ combinations: [selected, variant()] }), selected)).toEqual({
    isNew: true,
    sale: 'SALE',
  });
  expect(pictureBadges(product({ discount_percentage: 20 })).sale).toBe('20%');
});

test.each<[number, number, Partial<ProductCombination>, string, number]>([
  [0, 0, {}, 'out_of_stock', 100],
  [10, 11, {}, 'out_of_stock', 100],
  [10, 1, { stock: 0 }, 'out_of_stock', 100],
  [10, 1, { is_out_of_stock_tavrine: true }, 'out_of_stock', 100],
  [3, 0, { is_out_of_stock_tavrine_vn: true }, 'ready', 100],
  [10, 4, {}, 'stock_left', 60],
  [10, 5, {}, 'almost_sold', 50],
  [100, 98, {}, 'almost_sold', 30],
])('a flash sale of %d with %d sold and %j is %s', (total_quota, sold_quota, fields, state, percent) => {
  expect(flashSaleStock(variant({ total_quota, sold_quota, ...fields }))).toMatchObject({ state, percent });
});
