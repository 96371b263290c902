import { envConfig } from '@/config/envConfig';
import type { NewsfeedPost } from '@/types/newsfeed';
import { likesText, postLink } from './postRules';

test.each<[Omit<NewsfeedPost, '_id'>, string]>([
  [
    { object_type: 'video', video: { slug: 'glow', tags: [{ name: 'Makeup' }, { name: 'shorts' }] } },
    '/s/p1',
  ],
  [{ object_type: 'video', video: { slug: 'glow' } }, '/dwtv/p1/glow'],
  [{ object_type: 'article', article: { slug: 'a/b?c' } }, '/post/apps/p1/a%2Fb%3Fc'],
  [{ object_type: 'collection' }, '/collection/p1'],
])('the link of %j is %s', (post, address) => {
  expect(postLink({ _id: 'p1', ...post })).toBe(envConfig.KIVO_WEB_URL + address);
});

test('the like count is capped above 999', () => {
  expect([1, 999, 1000].map(likesText)).toEqual(['1 Like', '999 Likes', '+999 Likes']);
});
