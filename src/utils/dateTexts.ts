import dayjs from 'dayjs';
import { type TextKey, t } from '@/i18n';
import { type DateInput, getCurrentDate } from './dateUtils';
import { removeZeroFirstString } from './text';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const counted = (key: TextKey, count: number) => t(key).replace('%s', String(Math.floor(count)));

/** The age of a review in words. */
export function formatDateDifference(date: DateInput, daysOnly = true) {
  // The device's clock may run behind the server's.
  const elapsed = Math.max(getCurrentDate().diff(date), 0);
  const days = Math.floor(elapsed / DAY);

  if (days > 365) return counted('%s tahun', days / 365);
  if (days > 30 && days < 365) return counted('%s bulan', days / 30);
  if (days > 0) return counted('%s hari', days);
  if (daysOnly) return t('hari ini');
  if (elapsed >= HOUR) return t('label_hour', { hour: Math.floor(elapsed / HOUR) });
  return t('label_minutes', { min: Math.floor(elapsed / MINUTE) || 1 });
}

/** Shortens a period of two "DD MMM YYYY" texts by what its start shares with its end. */
export function periodDateStringFormatter(start: string, end: string) {
  const agree = (from: number, to: number) => start.slice(from, to) === end.slice(from, to);
  const kept = agree(7, 11) ? start.slice(0, agree(3, 7) ? 2 : 7) : start;
  return `${removeZeroFirstString(kept)} - ${removeZeroFirstString(end)}`;
}

const VIETNAMESE_WEEKDAYS = ['CN. ', 'T2.', 'T3.', 'T4.', 'T5.', 'T6.', 'T7. '];

/** Monday 5 February reads "T2. 5 Th2". */
export function dateToVietnamStr(date: DateInput) {
  const day = dayjs(date);
  return `${VIETNAMESE_WEEKDAYS[day.day()]} ${day.date()} Th${day.month() + 1}`;
}

const MONTH_NAMES = [
  ['Januari', 'January'],
  ['Februari', 'February'],
  ['Maret', 'March'],
  ['April'],
  ['Mei', 'May'],
  ['Juni', 'June'],
  ['Juli', 'July'],
  ['Agustus', 'August'],
  ['September'],
  ['Oktober', 'October'],
  ['November'],
  ['Desember', 'December'],
];

/** "05 Februari 2024" and "05 February 2024" both read "05 thg 2 2024". */
export function monthConvertToVN(dateText: string) {
  const text = dateText.toLowerCase();
  const month = MONTH_NAMES.findIndex((names) => names.some((name) => text.includes(name.toLowerCase())));
  return (MONTH_NAMES[month] ?? []).reduce(
    (result, name) => result.replace(name.toLowerCase(), `thg ${month + 1}`),
    text,
  );
}

/** Reads "5 Februari 1995" as midnight UTC of that day; null when there is no such day. */
export function formatDateToISO(dateText: string) {
  const [day = '', monthName = '', year = ''] = dateText.split(' ');
  const month = MONTH_NAMES.findIndex((names) => names.includes(monthName)) + 1;
  if (!month || !/^[1-9]\d{3}$/.test(year)) return null;

  const iso = `${year}-${String(month).padStart(2, '0')}-${day.padStart(2, '0')}T00:00:00.000Z`;
  // Some engines roll 31 February over into March instead of refusing it.
  return new Date(iso).toJSON() === iso ? iso : null;
}
