import {
  createCombinationString,
  extractCombination,
  getCombinationAttributeValue,
  getCombinationInfo,
} from './variantTexts';

const imageUrl = 'https://example.com/rose.png';
const shade = { id: 's1', name: 'Rose', value: imageUrl };
const size = { id: 'z1', name: '30 ml' };
const non_specify = { id: 'n1', name: 'Non Specify' };

test.each([
  [{ size, shade }, {}, { imageUrl, text: 'Rose, 30 ml', value: imageUrl, keyname: 'shade' }],
  [
    { size, shade },
    { keyLabels: true, hideValues: true, reversedKeys: true },
    { imageUrl: '', text: 'shade : Rose, size : 30 ml', keyname: 'size' },
  ],
  [{ id: 'c1', name: 'Big', size, images: [] }, {}, { text: '30 ml' }],
  [{ non_specify }, {}, { text: '', keyname: 'non_specify' }],
  [undefined, {}, { text: '', keyname: 'undefined' }],
])('the variant line of %j with %j', (map, options, line) => {
  expect(getCombinationAttributeValue(map, options)).toMatchObject(line);
});

test("a review's variant puts the swatch first", () => {
  const combination = { attribute: { non_specify, size, shade }, is_verified_purchase: true };
  expect(createCombinationString({ combination })).toEqual({
    imageUrl,
    text: 'Rose - 30 ml',
    isVerifiedPurchase: true,
  });
});

test('analytics names are cleaned, and the last attribute gives the id', () => {
  expect(extractCombination({ shade: { id: 's1', name: 'Soft  Rose - Matte' }, size, non_specify })).toEqual({
    combinationName: 'Shade: SoftRose _ Matte - Size: 30 ml',
    attributeSlug: 'SoftRose___Matte_30_ml',
    combinationId: 'z1',
  });
  expect(getCombinationInfo({ combinations: [], combination: { attributes: { shade } } }).combinationId).toBe(
    's1',
  );
});
