import dayjs from 'dayjs';
import { isVietnam } from '@/utils/session';

/** "YYYY-MM-DD" of the phone's own calendar, for the back end and the month view alike. */
export const localDay = (date: Date) => dayjs(date).format('YYYY-MM-DD');

/** The start of that day on the phone's own calendar. */
export const dateOfDay = (day: string) => dayjs(day).toDate();

/** A day that was chosen before midnight may have gone by when the card is sent. It then goes out today. */
export const notPast = (day: Date) => new Date(Math.max(day.getTime(), Date.now()));

export const deliveryRange = (now = new Date()) => ({
  minDate: localDay(now),
  maxDate: localDay(dayjs(now).add(30, 'day').toDate()),
});

export function deliveryDayText(date: Date) {
  const month = isVietnam()
    ? `tháng ${date.getMonth() + 1} năm`
    : date.toLocaleDateString(undefined, { month: 'long' });
  return `${dayjs(date).format('DD')} ${month} ${date.getFullYear()}`;
}
