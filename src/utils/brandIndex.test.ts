import { brandOrigins, letterIndex } from './brandIndex';

const BRANDS = [
  { name: 'zest', country: 'Korea', country_tag_id: 'k1' },
  { name: 'Aloe', country: 'Japan', country_tag_id: 'j' },
  { name: '7 Petals', country: 'Korea', country_tag_id: 'k2' },
  { name: 'Zinc', country: 'France' },
];

test('digits come first and case does not split a letter', () => {
  expect(letterIndex(BRANDS, 'name').map(({ title, data }) => title + data.length)).toEqual([
    '#1',
    'A1',
    'Z2',
  ]);
});

test('an origin needs a country and its tag, and takes the values of its last brand', () => {
  expect(brandOrigins(BRANDS).map(({ country_tag_id }) => country_tag_id)).toEqual(['j', 'k2']);
});

test("lists a country once, with its last brand's flag", () => {
  const brands = [
    { name: 'A', country: 'Korea', country_tag_id: 'kr', flag: 'old' },
    { name: 'B', country: 'Japan' },
    { name: 'C', country: 'France', country_tag_id: 'fr' },
    { name: 'D', country: 'Korea', country_tag_id: 'kr', flag: 'new' },
  ];
  expect(brandOrigins(brands)).toEqual([
    { country: 'France', country_tag_id: 'fr' },
    { country: 'Korea', country_tag_id: 'kr', flag: 'new' },
  ]);
});
