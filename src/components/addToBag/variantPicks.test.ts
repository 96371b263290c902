import { planPicks } from './variantPicks';
import { combinationPrice, rangePrice } from './variantPrice';

const product = { _id: 'p', id: 1, name: 'Tint', slug: 'tint' };

test('a variant in the other services’ form is read like the catalog’s', () => {
  const attribute = [{ attribute_group: { name: 'shade' }, name: 'Rose', color_value: '#f00' }];
  const { given } = planPicks([
    product,
    { ...product, combinations: [{ mongo_id: 'm', price: 1, attribute }] },
  ]);
  expect(given).toMatchObject([
    { combination_id: 'm', combination: { attributes: { shade: { name: 'Rose', value: '#f00' } } } },
  ]);
});

test('prices show points, money and discounts', () => {
  expect(
    combinationPrice({ _id: 'c', price: 9000, value_point: 500, is_aurelot: true, value_amount: 2000 }),
  ).toEqual({
    base: '500',
    isPoints: true,
    after: 'Rp2.000',
  });
  expect(
    rangePrice({
      ...product,
      price_range: 'Rp8 - Rp9',
      price_after_discount_range: 'Rp5 - Rp5',
      discount_range: 'UP TO -25%',
    }),
  ).toEqual({ base: 'Rp8 - Rp9', isPoints: false, after: 'Rp5', discount: 'UP TO 25%' });
});
