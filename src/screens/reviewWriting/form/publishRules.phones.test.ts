import { startApp } from '@test/sandbox';
import { Platform } from 'react-native';
import { endingOf, type Published, submissionSource } from './publishRules';

const USUAL: Published = {
  source: '',
  isEdit: false,
  account: { milestone: ['completed_beauty_profile'] },
  profile: null,
};

test.each<[Partial<Published>, string]>([
  [{}, 'popup'],
  [{ account: null, isEdit: true, source: 'DetailProductReviewScreen' }, 'beautyPrompt'],
  [{ source: 'DetailProductReviewScreen', profile: { interest: [] } }, 'reviewPage'],
  [{ isEdit: true, profile: { beauty: [] } }, 'opener'],
  [{ profile: { interest: [] } }, 'beautyPrompt'],
])('a publish with %j ends on the %s', (published, ending) => {
  expect(endingOf({ ...USUAL, ...published })).toBe(ending);
});

test.each([
  ['id', 'review'],
  ['vn', 'tavrine-vn'],
] as const)('the source names the market %s and the platform', async (market, prefix) => {
  await startApp(market);
  expect(submissionSource()).toBe(`${prefix}-${Platform.OS}`);
});
