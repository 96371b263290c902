import { liesInDistrict } from './pinRules';

test.each([
  ['Karet, Kecamatan Setiabudi, Jakarta Selatan, DKI Jakarta, Indonesia, 12920', true],
  ['Karet, Kuningan, Setiabudi, DKI Jakarta, Indonesia, 12920', true],
  ['Karet, setiabudi, Jakarta Selatan, DKI Jakarta, Indonesia, 12920', false],
  ['Setiabudi, Menteng, Jakarta Pusat, DKI Jakarta, Indonesia, 10350', false],
  ['Setiabudi, Indonesia', true],
])('whether %j lies in Setiabudi', (formatted_address, expected) => {
  const address_components = formatted_address.split(', ').map((long_name) => ({ long_name }));
  const geometry = { location: { lat: 0, lng: 0 } };
  expect(liesInDistrict({ formatted_address, address_components, geometry }, 'Setiabudi')).toBe(expected);
});
