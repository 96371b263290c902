import dayjs from 'dayjs';
import { orderDateFilters } from './orderFilters';

const TODAY = dayjs('2026-05-31T10:00');
const local = (text: string) => dayjs(text).toISOString();

test.each([
  [null, []],
  ['2026-01-01T00:00', []],
  ['2025-12-31T23:59', ['2025']],
  ['2024-12-31T23:59', ['2025', 'ARCHIVED']],
])('a first order on %s adds the ranges %j', (first, added) => {
  expect(orderDateFilters(first, TODAY).map(({ key }) => key)).toEqual([
    '30_DAYS',
    '3_MONTHS',
    '2026',
    ...added,
  ]);
});

test('the ranges span whole local days, and the archive ends where last year begins', () => {
  expect(orderDateFilters('2021-03-04T15:00', TODAY).map(({ start, end }) => [start, end])).toEqual(
    [
      ['2026-05-01', '2026-05-31T23:59:59.999'],
      ['2026-02-28', '2026-05-31T23:59:59.999'],
      ['2026-01-01', '2026-05-31T23:59:59.999'],
      ['2025-01-01', '2026-01-01'],
      ['2021-03-04', '2024-12-31T23:59:59.999'],
    ].map((bounds) => bounds.map(local)),
  );
});
