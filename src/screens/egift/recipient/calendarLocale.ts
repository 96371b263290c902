import { LocaleConfig } from 'react-native-calendars';
import { isVietnam } from '@/utils/session';

const MONTHS = 'January February March April May June July August September October November December'.split(
  ' ',
);
const DAYS = 'Sunday Monday Tuesday Wednesday Thursday Friday Saturday'.split(' ');
const monthNamesShort = MONTHS.map((month) => month.slice(0, 3));

const LOCALES = {
  en: { monthNames: MONTHS, monthNamesShort, dayNames: DAYS, dayNamesShort: DAYS.map((day) => day[0]) },
  vn: {
    monthNames: MONTHS.map((_, index) => `tháng ${index + 1} năm`),
    monthNamesShort,
    dayNames: ['chủ nhật', 'thứ hai', 'thứ ba', 'thứ tư', 'thứ năm', 'thứ sáu', 'thứ bảy'],
    dayNamesShort: ['CN', 'T.2', 'T.3', 'T.4', 'T.5', 'T.6', 'T.7'],
  },
};

/** The month view has one locale for the whole app, so set it before showing one. */
export function applyCalendarLocale() {
  const locale = isVietnam() ? 'vn' : 'en';
  LocaleConfig.locales[locale] = LOCALES[locale];
  LocaleConfig.defaultLocale = locale;
}
