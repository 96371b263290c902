import type { UserProfile } from '@/types/profile';

/** Fills in a missing calling code: what the international number has before the national one. */
export function withPhoneCode(profile: UserProfile): UserProfile {
  const { phone_code, phone_no, phone_no_e164 } = profile;
  const national = phone_no?.replace(/^0+/, '');
  if (phone_code || !national || !phone_no_e164?.endsWith(national)) return profile;

  const code = phone_no_e164.slice(0, -national.length);
  return /\d/.test(code) ? { ...profile, phone_code: code } : profile;
}
