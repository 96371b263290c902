import type { BeautyTagGroup } from './beauty';

export type Country = 'Indonesia' | 'Vietnam';
export type CountryCode = 'ID' | 'VN';

/** "vn" is the app's own code; the standard tag, which the date library takes, is "vi". */
export type Language = 'id' | 'vn';

interface Region {
  name?: string;
}

export interface AuthUser {
  _id: string;
  id?: string | number;
  user_name?: string;
  first_name?: string;
  last_name?: string;
  name?: string;
  email?: string;
  phone_no?: string;
  phone_no_e164?: string;
  image?: string;
  gender?: string;
  user_level?: string;
  is_expert_reviewer?: boolean;
  is_verified_email?: boolean;
  is_verified_phone?: boolean;
  points?: { count?: number };
  address?: { country?: Region; city?: Region; district?: Region }[];
  beauty?: BeautyTagGroup[];
  beauty_created_at?: string;
  date_of_birth?: string;
  birthday_date?: string;
  acquisition_source?: string;
  /** Of an account made at a store's cashier; it proves the completion of its profile. */
  registration_hash?: string;
  locale?: string;
  store_id?: string | number;
}

/** What outlives the process, in the keychain. */
export interface SessionRecord {
  token: string | null;
  user: AuthUser | null;
  authenticated: boolean;
  country: Country | null;
  language: Language | null;
  ssoToken: string | null;
}
