import { afterTap, generateRatingRemarks, generateRemarks } from './ratings';

test.each([
  [[5, 5, 5, 4], 'RATING_REMARK_4'],
  [[5, 5], 'RATING_REMARK_5'],
  [[1, 1], 'RATING_REMARK_1'],
  [[5, 0], ''],
  [[], ''],
])('the stars %j earn the remark "%s"', (stars, remark) => {
  const ratings = Object.fromEntries(stars.map((value, index) => [`is_star_${index}`, value]));
  expect(generateRatingRemarks(generateRemarks(ratings))).toBe(remark);
});

test.each([
  [3, 3, 2],
  [1, 1, 1],
  [2, 5, 5],
])('at %i stars a tap on star %i gives %i', (value, star, next) => {
  expect(afterTap(value, star)).toBe(next);
});
