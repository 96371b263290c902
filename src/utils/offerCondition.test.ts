import { generateApplicableReason } from './offerCondition';

const brands = [{ name: 'Aera' }, { name: 'Bloom' }];

test.each([
  [{ quota_reached: true, min_qty: 2 }, 'QUOTA PER USER HAS BEEN REACHED'],
  [{ min_oder: 150000, min_qty: 2, brands }, 'Min. 150K spending from brand Aera, Bloom'],
  [{ min_qty: 2, brands, categories: [{ name: 'Lips' }] }, 'Min. Purchase 2 items from category LIPS'],
  [{ min_qty: 2, products: [{ name: 'Tint', variant: 'Rose' }] }, 'Min. Purchase 2 items from  TINT ROSE'],
  [{ min_oder: 150000, min_qty: 3 }, 'Min. Purchase 3'],
  [{ min_oder: 1500000 }, 'Min. 1.5M'],
  [{}, ''],
])('%j reads "%s"', (condition, text) => {
  expect(generateApplicableReason(condition)).toBe(text);
});
