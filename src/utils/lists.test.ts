import { getAlphabetNotNull, groupFirstAlphabet } from './alphabet';
import {
  groupStoresByCity,
  isEmpty,
  removeKeyDuplicatesValue,
  sortArrayWithRegularAndSamedayFirst,
  sorting,
} from './lists';

test('the first of each duplicate stays, and sorting is stable', () => {
  const [a, b, c] = [
    { id: 2, size: 'S', n: 1 },
    { id: 1, size: 'S', n: 2 },
    { id: 2, size: 'S', n: 3 },
  ];
  expect(removeKeyDuplicatesValue([a, b, c], ['id', 'size'])).toEqual([a, b]);
  expect(sorting([a, b, c], 'id')).toEqual([b, a, c]);

  const options = ['sameday', 'instant', 'regular'].map((type) => ({ type }));
  expect(sortArrayWithRegularAndSamedayFirst(options).map(({ type }) => type)).toEqual([
    'regular',
    'sameday',
    'instant',
  ]);
});

test('numbers and flags are empty, like containers that hold nothing', () => {
  expect([5, true, '', null, [], {}, new Set()].every(isEmpty)).toBe(true);
  expect([' ', [0], { a: undefined }, new Map([[1, 1]])].some(isEmpty)).toBe(false);
});

test('groups stand in the order of their first items', () => {
  const brands = ['3 Petals', 'aera', '', '9 Drops'].map((name) => ({ name }));
  expect(groupFirstAlphabet(brands, 'name')).toEqual([
    { title: '#', data: [brands[0], brands[3]] },
    { title: 'A', data: [brands[1]] },
  ]);

  const stores = [2, 1, 2].map((id) => ({ city: { id, name: `City ${id}` } }));
  expect(groupStoresByCity(stores)).toEqual([
    { city_id: 2, city: 'City 2', stores: [stores[0], stores[2]] },
    { city_id: 1, city: 'City 1', stores: [stores[1]] },
  ]);
});

test('the index lists only letters and "#" that are in use', () => {
  const brands = [
    { name: 'bloom', country: 'Korea' },
    { name: 'Éclat' },
    { name: '3 Petals', country: 'kenya' },
  ];
  expect(getAlphabetNotNull(brands)).toEqual({ brands_name: ['B', '#'], brands_origin: ['K', '#'] });
  expect(getAlphabetNotNull(brands, true).brands_origin).toEqual(['K']);
});
