import { AGE_GROUPS } from '../sheets/options';
import { filterOf, hasChoices, type ReviewChoices } from './reviewChoices';

const dates = { $gt: expect.any(String), $lte: expect.any(String) };

test.each<[string, Partial<ReviewChoices>, object, boolean]>([
  ['all ratings', { rating: 0 }, {}, false],
  ['all ages', { ageGroup: AGE_GROUPS[0] }, {}, true],
  ['all variations', { variation: { title: 'All Variation', value: '' } }, {}, true],
  ['an age group', { ageGroup: AGE_GROUPS[3] }, { 'user.birthday_date': dates }, true],
  ['a variant', { variation: { _id: 'v', price: 1 } }, { 'product.combination.id': { $in: ['v'] } }, true],
  ['concerns', { concerns: ['b', 'a'] }, { 'user.hair_types.id': { $in: ['b', 'a'] } }, true],
])('choosing %s', (_, chosen, filter, canBeCleared) => {
  const choices = { concerns: [], ...chosen };
  expect(filterOf(choices, 'hair_types')).toEqual(filter);
  expect(hasChoices(choices)).toBe(canBeCleared);
});
