import { calculateAge, customFormatDate } from '@/utils/dateUtils';

const YOUNGEST = 13;
const OLDEST_MINOR = 18;

export function ageGroupOf(birthday: Date) {
  const age = calculateAge(birthday);
  if (age < YOUNGEST) return 'child';
  return age <= OLDEST_MINOR ? 'minor' : 'adult';
}

export function mayRegister(birthday: Date | undefined, guardianEmail: string) {
  const group = birthday && ageGroupOf(birthday);
  return group === 'adult' || (group === 'minor' && guardianEmail !== '');
}

/** What a request adds in Indonesia, where it is only sent after the legal statements were agreed to. */
export const consentFields = (birthday: Date, guardianEmail: string) => ({
  birthday_date: customFormatDate(birthday, 'YYYY-MM-DD'),
  date_of_birth: customFormatDate(birthday, 'DD MMMM YYYY', 'id'),
  is_agree_to_legal_statements: true,
  ...(guardianEmail ? { guardian_email: guardianEmail } : {}),
});
