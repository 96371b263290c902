/*
 * Starts Insider under the partner name of a market and tells it who logs in, signs up or logs
 * out. insiderIdentifiers turns the account record into one login call, for which userAttributes
 * flattens the address and the beauty profile into named attributes. The reports go through
 * tracker, so their failures stay away from the caller.
 */
import { envConfig } from '@/config/envConfig';
import { device } from '@/platform/device';
import { insider } from '@/platform/insider';
import type { BeautyTagGroup } from '@/types/beauty';
import type { AuthUser, Country } from '@/types/session';
import { tracker } from '../tracker';

/**
 * Groups reported as a list of tags instead of joined text. They are compared with the record's
 * hyphenated name, before the underscore is put in.
 */
const LISTED_GROUPS = ['jenis-kulit', 'kondisi-kulit', 'kondisi-rambut'];

export function PARSE_INSIDER_BEAUTY_PROFILE(beauty?: BeautyTagGroup[]) {
  const profile: Record<string, string | string[] | undefined> = {
    warna_kulit: '',
    undertone: '',
    bentuk_wajah: '',
    warna_rambut: '',
    panjang_rambut: '',
    jenis_rambut: '',
    jenis_kulit: [],
    kondisi_kulit: [],
    kondisi_rambut: [],
  };
  for (const { name, subtags } of beauty ?? []) {
    if (!name) continue;
    const tags = subtags?.map((tag) => tag.name);
    // Only the first hyphen is replaced: 'warna-kulit' becomes the key warna_kulit, and its tags
    // Light and Medium become 'Light, Medium'. A group without subtags overwrites the default with
    // undefined.
    profile[name.replace('-', '_')] = LISTED_GROUPS.includes(name) ? tags : tags?.join(', ');
  }
  return profile;
}

function userAttributes(user: AuthUser) {
  // Just the first address counts; without one, country, city and district are sent as the text
  // 'undefined'.
  const address = user.address?.[0];
  const beauty = PARSE_INSIDER_BEAUTY_PROFILE(user.beauty);
  return {
    user_level: user.user_level,
    kivo_point: user.points?.count,
    username: user.user_name,
    is_verified_email: user.is_verified_email,
    is_verified_phone: user.is_verified_phone,
    beauty_created_at: Boolean(user.beauty_created_at),
    country: address?.country?.name ?? 'undefined',
    city: address?.city?.name ?? 'undefined',
    district: address?.district?.name ?? 'undefined',
    warna_kulit: beauty.warna_kulit,
    undertone: beauty.undertone,
    jenis_kulit: beauty.jenis_kulit,
    kondisi_kulit: beauty.kondisi_kulit,
    warna_rambut: beauty.warna_rambut,
    kondisi_rambut: beauty.kondisi_rambut,
  };
}

/**
 * Any country but Vietnam, null included, takes the partner name ending in ID.
 */
const partnerName = (country: Country | null) =>
  country === 'Vietnam' ? envConfig.INSIDER_PARTNER_NAME_VN : envConfig.INSIDER_PARTNER_NAME_ID;

export const insiderInit = tracker((country: Country | null) =>
  insider.init(partnerName(country), envConfig.APP_GROUP_IOS),
);

export const insiderReInit = tracker((country: Country | null) =>
  insider.reinit(partnerName(country), envConfig.APP_GROUP_IOS),
);

export const insiderIdentifiers = tracker((user: AuthUser) =>
  insider.login({
    identifiers: { email: user.email, phoneNumber: user.phone_no_e164 || user.phone_no, userId: user._id },
    name: user.name ?? '',
    surname: [user.first_name, user.last_name].filter(Boolean).join(' '),
    optIns: { email: true, whatsapp: true, push: true, location: true },
    gender: user.gender === 'Female' ? 'Female' : 'Male',
    // Insider takes a locale in the system's form, "id_ID".
    locale: device.locale().replaceAll('-', '_'),
    attributes: userAttributes(user),
  }),
);

export const insiderLogout = tracker(() => insider.logout());

export const insiderSignupEvent = tracker(() => insider.tagEvent('sign_up'));

export const insiderLoginEvent = tracker((sessionId: string) =>
  insider.tagEvent('login', { session_id: sessionId }),
);
