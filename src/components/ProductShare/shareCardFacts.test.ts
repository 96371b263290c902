import { knownProduct } from '@sandbox/data/catalog/products';
import { shareCardFacts } from './shareCardFacts';

const serum = knownProduct('serum');

test.each([
  [{ is_sale: true, discount_percentage: 20 }, '20%'],
  [{ is_sale: true, discount_percentage: 0 }, 'SALE'],
  [{ is_sale: false, discount_percentage: 20 }, undefined],
])('a product with %j wears %p', (sale, badge) => {
  expect(shareCardFacts({ ...serum, ...sale }).badge).toBe(badge);
});

test("a variant's own prices decide the discount, not the product's", () => {
  const product = { ...serum, discount_range: '10%' };
  const [first] = serum.combinations;
  const variant = first && { ...first, price: 9000, price_after_discount: 9000 };
  expect(shareCardFacts(product)).toMatchObject({ isDiscounted: true, variantText: '' });
  expect(shareCardFacts(product, variant)).toMatchObject({
    isDiscounted: false,
    price: expect.stringContaining('9.000'),
  });
});
