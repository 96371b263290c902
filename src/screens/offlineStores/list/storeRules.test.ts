import type { OfflineStore } from '@/types/offlineStore';
import { directoryGroups } from './storeRules';

const store = (name: string, city: string, latitude?: number, address?: string): OfflineStore =>
  Object.freeze({
    _id: name,
    id: 1,
    name,
    address,
    city: { id: city, name: city },
    information: { latitude, longitude: 100 },
  });

const ALL = [
  store('Lost', 'Medan'),
  store('Ten', 'Bogor', 1.09, 'Jl. Mawar'),
  store('Two', 'Depok', 1.02, 'Jl. Melati'),
  store('Far', 'Depok', 2, 'Jl. Mawar'),
];
const HERE = { latitude: 1, longitude: 100 };

test.each([
  ['by numeric distance, the unplaced last', '', HERE, ['Depok: Two,Far', 'Bogor: Ten', 'Medan: Lost']],
  ['as received without a position', '', undefined, ['Medan: Lost', 'Bogor: Ten', 'Depok: Two,Far']],
  ['a search in any case', 'MAWAR', HERE, ['Bogor: Ten', 'Depok: Far']],
  ['never a store without an address', 'lost', HERE, []],
])('lists %s', (_, keyword, position, expected) => {
  const groups = directoryGroups(ALL, keyword, position);
  expect(groups.map(({ city, stores }) => `${city}: ${stores.map(({ name }) => name)}`)).toEqual(expected);
});
