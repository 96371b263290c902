import dayjs from 'dayjs';
import { t } from '@/i18n';
import {
  dateToVietnamStr,
  formatDateDifference,
  formatDateToISO,
  monthConvertToVN,
  periodDateStringFormatter,
} from './dateTexts';

test.each([
  [30, '30 hari'],
  [45, '1 bulan'],
  [365, '365 hari'],
  [400, '1 tahun'],
])('a review of %i days ago reads "%s"', (days, text) => {
  expect(formatDateDifference(dayjs().subtract(days * 24, 'hour'))).toBe(text);
});

test('a date ahead of the clock counts as just now', () => {
  const ahead = dayjs().add(2, 'minute');
  expect(formatDateDifference(ahead)).toBe('hari ini');
  expect(formatDateDifference(ahead, false)).toBe(t('label_minutes', { min: 1 }));
  expect(formatDateDifference(dayjs().subtract(200, 'minute'), false)).toBe(t('label_hour', { hour: 3 }));
});

test.each([
  ['20 Jan 2024', '5 - 20 Jan 2024'],
  ['02 Feb 2024', '5 Jan  - 2 Feb 2024'],
  ['20 Jan 2025', '5 Jan 2024 - 20 Jan 2025'],
])('a period from 5 January 2024 to %s reads "%s"', (end, text) => {
  expect(periodDateStringFormatter('05 Jan 2024', end)).toBe(text);
});

test('Vietnamese forms', () => {
  expect(['2024-02-05', '2024-03-10'].map(dateToVietnamStr)).toEqual(['T2. 5 Th2', 'CN.  10 Th3']);
  expect(['05 Februari 2024', '1 October 2024', 'Soon'].map(monthConvertToVN)).toEqual([
    '05 thg 2 2024',
    '1 thg 10 2024',
    'soon',
  ]);
});

test.each([
  ['5 Februari 1995', '1995-02-05T00:00:00.000Z'],
  ['31 May 2024', '2024-05-31T00:00:00.000Z'],
  ['31 Februari 2024', null],
  ['5 May 24', null],
  ['5 Mai 2024', null],
])('the birthday "%s" is %s', (text, iso) => {
  expect(formatDateToISO(text)).toBe(iso);
});
