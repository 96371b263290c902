import { isOnlySimilar, markKeyword } from './keywordRules';

test.each([
  ['Lip & Lips Care', 'lip', ['Lip', 'Lip']],
  ['Mask (Sheet)', '(sh', ['(Sh']],
  ['Toner', '.', []],
  ['Toner', '', []],
])('in %j the keyword %j marks %j', (name, keyword, bold) => {
  const pieces = markKeyword(name, keyword);
  expect(pieces.map(({ text }) => text).join('')).toBe(name);
  expect(pieces.filter(({ isBold }) => isBold).map(({ text }) => text)).toEqual(bold);
});

test('an empty exact list still counts as an exact match', () => {
  const brand = [{ name: 'Aura' }];
  expect([{ brand }, { brand, exact_product: [] }, { brand: [] }].map(isOnlySimilar)).toEqual([
    true,
    false,
    false,
  ]);
});
