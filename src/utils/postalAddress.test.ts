import { parseAddress, parseGoogleAddress } from './postalAddress';

test('an address line leaves out what is missing', () => {
  expect(
    parseAddress({ street1: 'Jl. Melati 1', street2: '', city: { name: 'Bogor' }, postal_code: '16111' }),
  ).toBe('Jl. Melati 1, Bogor, 16111');
});

test('a geocoding result is read from its end', () => {
  const components = ['Bogor', 'Jawa Barat', 'Indonesia', '16111'].map((long_name) => ({ long_name }));
  expect(parseGoogleAddress(components)).toEqual({
    postal_code: '16111',
    country: 'Indonesia',
    province: 'Jawa Barat',
    city: 'Bogor',
    district: null,
    subdistrict: null,
  });
});
