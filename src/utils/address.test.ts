import { isUnder, path } from './address';

const ROOT = 'https://api.example.com/v3';

test.each([
  ['lip-tint', 'lip-tint'],
  ['../../users/me?x=1#y', '..%2F..%2Fusers%2Fme%3Fx%3D1%23y'],
  ['50% off', '50%25%20off'],
  ['%2e%2e', '%252e%252e'],
  [42, '42'],
])('%p enters a path as one segment', (value, segment) => {
  expect(path`${ROOT}/brands/${value}/products`).toBe(`${ROOT}/brands/${segment}/products`);
});

test.each(['.', '..'])('%p is refused', (value) => {
  expect(() => path`${ROOT}/brands/${value}`).toThrow();
});

test('only the root and what lies below it are under it', () => {
  const host = 'https://api.example.com';
  const addresses = [host, `${host}/a`, `${host}?a`, `${host}.evil.test/a`, `${host}@evil.test`];
  expect(addresses.map((address) => isUnder(address, host))).toEqual([true, true, true, false, false]);
});
