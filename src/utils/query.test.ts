import { getPathParams, getURLParamsToObject } from './query';

test('one reader keeps the first value of a name, the other the last', () => {
  expect(getPathParams('a=1&a=2&b=x=y&=z')).toEqual({ a: '1', b: 'x' });
  expect(getPathParams('https://example.com/?q=a%20b')).toEqual({ q: 'a%20b' });
  expect(getURLParamsToObject('?a=1&a=2&b=#c=3')).toEqual({ a: '2', b: '' });
});
