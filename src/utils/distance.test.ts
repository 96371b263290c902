import { formatDistance, getDistanceFromLatLonInKm } from './distance';

test('a degree of longitude shrinks toward the pole', () => {
  expect(getDistanceFromLatLonInKm(0, 106, 0, 107)).toBeCloseTo(111.19);
  expect(getDistanceFromLatLonInKm(60, 106, 60, 107)).toBeCloseTo(55.6);
});

test('distances read in metres below a kilometre', () => {
  expect([0.4567, 0.9996, 12.345].map(formatDistance)).toEqual(['457 m', '1000 m', '12,3 km']);
});
