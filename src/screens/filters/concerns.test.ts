import { reviewConcerns, shopConcerns } from './concerns';
import { default_filter, isUntouched } from './screenState';

test.each([
  ['men-skin-care', 'user.skin_types.id', 2],
  ['2-Treatment', 'user.hair_types.id', 5],
  ['makeup', 'user.skin_types.id', 3],
  ['fragrance', undefined, 0],
])('the department %j files concerns under %j', (slug, key, groups) => {
  const concerns = shopConcerns({ slug });
  expect([concerns.key, concerns.codes.length]).toEqual([key, groups]);
});

test('a review page without a department offers the hair groups', () => {
  expect(reviewConcerns('').key).toBe('user.hair_types.id');
});

test.each(['Skincare', 'Skin Care', 'Make Up', 'Makeup', 'Bath & Body'])(
  'the review department %j offers skin concerns',
  (name) => {
    expect(reviewConcerns({ name }).key).toBe('user.skin_types.id');
  },
);

test('a concern that was chosen and removed again is no choice', () => {
  const states = [[], ['dry']].map((ids) => ({ ...default_filter, 'user.skin_types.id': ids }));
  expect(states.map((state) => isUntouched(state, default_filter))).toEqual([true, false]);
});
