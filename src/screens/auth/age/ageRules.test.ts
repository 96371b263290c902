import dayjs from 'dayjs';
import { ageGroupOf, mayRegister } from './ageRules';

const bornAgo = (years: number, days = 0) => dayjs().subtract(years, 'year').subtract(days, 'day').toDate();

test.each([
  [13, -1, 'child', false, false],
  [13, 0, 'minor', false, true],
  [19, -1, 'minor', false, true],
  [19, 0, 'adult', true, true],
])('%i years and %i days old is a %s', (years, days, group, alone, withGuardian) => {
  const birthday = bornAgo(years, days);
  expect([
    ageGroupOf(birthday),
    mayRegister(birthday, ''),
    mayRegister(birthday, 'ibu@kivo.example'),
  ]).toEqual([group, alone, withGuardian]);
});
