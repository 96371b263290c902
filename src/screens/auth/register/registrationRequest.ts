import type { Registration } from '@/types/auth';
import { PLATFORM_NAME } from '@/utils/platformName';
import type { Gender } from '../common/accountFields';

interface Entries {
  email: string;
  first_name: string;
  last_name: string;
  gender: Gender;
  password: string;
  /** Without the calling code. */
  number: string;
  phone_code: string;
  user_name: string;
  referral_code: string;
  /** Absent in Vietnam. */
  consent?: Partial<Registration>;
}

export function registrationRequest(entries: Entries, inVietnam: boolean): Registration {
  const { email, first_name, last_name, gender, password, number, phone_code, user_name, referral_code } =
    entries;
  return {
    email,
    first_name,
    last_name,
    gender,
    password,
    phone_no: phone_code + number,
    phone_code,
    salute: gender === 'Female' ? 'Ms' : 'Mr',
    user_name,
    acquisition_source: `${inVietnam ? 'tavrine-vn' : 'kivo'}-${PLATFORM_NAME}`,
    ...entries.consent,
    ...(referral_code ? { referral_code } : {}),
  };
}
