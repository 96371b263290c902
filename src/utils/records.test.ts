import { get } from './records';

test('the fallback replaces only an absent value', () => {
  const data = { a: null, categories: [{ name: 'Lips', count: 0 }] };
  const paths = ['categories[0].name', 'categories[0].count', 'a.b', 'categories[1].name', ''];
  expect(paths.map((path) => get(data, path, '-'))).toEqual(['Lips', 0, null, '-', undefined]);
});
