import { convertToK, formatShortHandCount, thousandFormatter } from './counts';

test.each([
  [1, '(1 review)', '1', 1],
  [999, '(999 reviews)', '999', 999],
  [1000, '(1K reviews)', '1K', '1k'],
  [1050, '(1,0K reviews)', '1K', '1.1k'],
  [1999, '(1,9K reviews)', '1.9K', '2k'],
  [12345, '(12.3K reviews)', '12.3K', '12.3k'],
  [999999, '(999.9K reviews)', '999.9K', '1000k'],
  [2500000, '(2500K reviews)', '2.5M', '2500k'],
])('%i reads %s, %s and %s', (count, ...texts) => {
  expect([convertToK(count), formatShortHandCount(count), thousandFormatter(count)]).toEqual(texts);
});
