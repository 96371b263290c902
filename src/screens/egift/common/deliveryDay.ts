import dayjs from 'dayjs';
import { type DateInput, getCurrentDate, hasDateTimePassed } from '@/utils/dateUtils';
import { isVietnam } from '@/utils/session';

/** "YYYY-MM-DD" of the phone's own calendar, for the back end and the month view alike. */
export const localDay = (date: DateInput) => dayjs(date).format('YYYY-MM-DD');

/** The start of that day on the phone's own calendar. */
export const dateOfDay = (day: string) => dayjs(day).toDate();

/** A day that was chosen before midnight may have gone by when the card is sent. It then goes out today. */
export const notPast = (day: Date) => (hasDateTimePassed(day) ? getCurrentDate().toDate() : day);

export const deliveryRange = () => ({
  minDate: localDay(getCurrentDate()),
  maxDate: localDay(getCurrentDate().add(30, 'day')),
});

export function deliveryDayText(date: Date) {
  const month = isVietnam()
    ? `tháng ${date.getMonth() + 1} năm`
    : date.toLocaleDateString(undefined, { month: 'long' });
  return `${dayjs(date).format('DD')} ${month} ${date.getFullYear()}`;
}
