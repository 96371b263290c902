import { lacksReviews } from '@/components/loyalty/tierSentence';
import { journeyProgress } from './journeyRules';

test.each([
  ['KIVO Star', 0, 0, 0],
  ['KIVO Star', 1000, 0, 20],
  ['Pellar Star', 999, 3, 57.5],
  ['Pellar Star', 1000, 3, 75],
  ['Vantrel Star', 0, 0, 75],
  ['Ossidy Star', 0, 0, 100],
  ['CORVESH STAR', 1000, 3, 0],
])('%s with %d spent and %d reviews fills %d%%', (stage, total_shopping, total_verified_reviews, percent) => {
  const next = { shopping_needed: 1000, verified_reviews_needed: 3 };
  expect(journeyProgress({ current: { stage, total_shopping, total_verified_reviews }, next })).toBe(percent);
});

test('a missing level or rule leaves the bar empty and asks for no review', () => {
  const rules = [{ name: 'Verified Reviews', gt_point: 1 }];
  const level = { current: { total_verified_reviews: 0 } };
  expect(journeyProgress(undefined)).toBe(0);
  expect([lacksReviews(level, rules), lacksReviews(level), lacksReviews(undefined, rules)]).toEqual([
    true,
    false,
    false,
  ]);
});
