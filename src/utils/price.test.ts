import type { Country } from '@/types/session';
import { formatCurrency, formatPriceCurrency, removeSpaceAfterRp } from './price';
import { bindSession } from './session';

test.each<[Country | null, number | string | undefined, string]>([
  ['Indonesia', 1500000, 'Rp1.500.000'],
  ['Vietnam', 1500000, '1.500.000 ₫'],
  [null, ' 12500.5678 nett', 'Rp12.500,5678'],
  [null, -250000, 'Rp-250.000'],
  [null, 'abc', 'Rp0'],
  [null, undefined, 'Rp0'],
])('in %s, %p reads %s', (country, amount, text) => {
  bindSession({ user: null, authenticated: false, language: null, country });
  expect(formatPriceCurrency(amount)).toBe(text);
});

test('amounts without a currency, and price ranges from the catalog', () => {
  expect(['1234567.6', 0, null].map(formatCurrency)).toEqual(['1,234,568', '0', undefined]);
  expect(removeSpaceAfterRp('Rp 10.000 - Rp  25.000')).toBe('Rp10.000 - Rp25.000');
});
