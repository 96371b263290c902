import { inAppsMode } from './appsMode';

test.each([
  ['https://a.example/p', 'https://a.example/p?appsmode=1'],
  ['https://a.example/p?', 'https://a.example/p?appsmode=1'],
  ['https://a.example/p?id=7#top', 'https://a.example/p?id=7&appsmode=1#top'],
  ['https://a.example/p#/x?y=1', 'https://a.example/p?appsmode=1#/x?y=1'],
  ['https://a.example/p?appsmode=1', 'https://a.example/p?appsmode=1'],
])('%s opens as %s', (url, expected) => expect(inAppsMode(url)).toBe(expected));
