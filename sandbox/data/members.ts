/*
 * Holds the members and their sign-in sessions in tables, seeded with named accounts and a
 * generated community of 90 for each market. Lookups go by id, phone number, e-mail address or
 * session token. A session keeps just the member's id, so memberOfToken reads the member from the
 * table at each call. authUser makes the version of a member that goes out.
 */
import { randomUUID } from 'node:crypto';
import type { AuthUser } from '@/types/session';
import { cycle } from '../kit/random';
import { table } from '../kit/state';
import { daysAgo } from '../kit/time';
import { ACCOUNTS, type Account, account, type Market, SPECIAL_ACCOUNTS } from './accounts';
import { fold } from './catalog/slug';
import { demoProfile, establishedProfile, expertProfile, type ProfileFields } from './profiles/profileSeeds';

export type { Market };

export interface Member extends Omit<AuthUser, keyof Account>, Account, ProfileFields {
  /** The same as `_id`: the app takes either for a member. */
  id: string;
  created_at: string;
  date_of_birth?: string;
  is_registered_offline?: boolean;
  is_profile_created?: boolean;
  is_deleted?: boolean;
  /**
   * Stays inside: authUser strips it together with the password and the market.
   */
  failed_sign_ins: number;
}

export const CALLING_CODE = { id: '+62', vn: '+84' } as const;

/** As many as the most reviewed product has reviews. */
const COMMUNITY_SIZE = 90;

/**
 * The phone prefixes mark who belongs to the community, as community() selects by them; another
 * account whose number starts the same would be counted in. Two digits from 10 to 99 follow the
 * prefix, which is just enough for 90 members.
 */
const COMMUNITY = {
  id: {
    given:
      'Ayu Bunga Citra Dinda Fitri Gita Hana Indah Kartika Laras Maya Nadia Ratna Salsa Tiara Vina Wulan Yuni Zahra Anisa',
    family: 'Pratiwi Maharani Saraswati Permata Utami Handayani Safitri',
    phone: '812000001',
  },
  vn: {
    given: 'An Chi Giang Hoa Lan My Nga Oanh Quyên Thảo Trang Uyên Vy Yến Hương Ngọc Trâm Nhi Diệp Hằng',
    family: 'Lê Võ Đặng Bùi Hoàng Phan Vũ',
    phone: '9000001',
  },
};

function communityOf(market: Market) {
  const { given, family, phone } = COMMUNITY[market];
  const names = given.split(' ');
  return Array.from({ length: COMMUNITY_SIZE }, (_, index) => {
    // Each round through the given names shifts them against the family names, so no name comes twice.
    const round = Math.floor(index / names.length);
    // With 20 given names, index 1 takes given name 1 and family position 1. Index 20 is in round
    // 1 and lands on given name 1 again, but with family position 2.
    const place = (index + round) % names.length;
    const first = cycle(names, place);
    const last = cycle(family.split(' '), place + round);
    const entry = account(`${first} ${last}`, market, `${phone}${10 + index}`, fold(first + last));
    // Spreading false adds nothing, so the members between the experts keep the established
    // profile alone. Index 0, 5 and so on up to 85 make 18 experts, numbered 0 to 17. Birth dates
    // lie 17.5 to 45.5 years back.
    return newMember(entry, {
      ...establishedProfile(entry),
      ...(index % 5 === 0 && expertProfile(entry, index / 5)),
      user_level: cycle(['KIVO Star', 'Pellar Star', 'Vantrel Star', 'Ossidy Star'], index),
      date_of_birth: daysAgo((17.5 + ((index * 7) % 29)) * 365).slice(0, 10),
      created_at: daysAgo(200 + index * 31),
    });
  });
}

/**
 * The extra fields come last and override the defaults, so a caller passes just what differs.
 */
export function newMember(entry: Account, more: Partial<Member> = {}): Member {
  return {
    ...entry,
    id: entry._id,
    gender: 'Female',
    date_of_birth: '1996-04-12',
    user_level: 'KIVO Star',
    is_expert_reviewer: false,
    is_agree_to_legal_statements: true,
    is_verified_email: true,
    is_verified_phone: true,
    is_profile_created: true,
    created_at: daysAgo(1),
    failed_sign_ins: 0,
    ...more,
  };
}

const inStore = {
  is_registered_offline: true,
  is_profile_created: false,
  registration_hash: 'made-in-store',
  points: { count: 120 },
};

export const members = table<Member>(() => [
  newMember(ACCOUNTS.sari, { ...demoProfile(ACCOUNTS.sari), created_at: daysAgo(900) }),
  newMember(ACCOUNTS.linh, { ...demoProfile(ACCOUNTS.linh), created_at: daysAgo(850) }),
  newMember(ACCOUNTS.dewi),
  newMember(ACCOUNTS.mai),
  newMember(SPECIAL_ACCOUNTS.registeredInStore, inStore),
  newMember(SPECIAL_ACCOUNTS.registeredInStoreVn, inStore),
  newMember(SPECIAL_ACCOUNTS.activatedInStore, { is_registered_offline: true }),
  newMember(SPECIAL_ACCOUNTS.deleted, { is_deleted: true }),
  ...communityOf('id'),
  ...communityOf('vn'),
]);

/** The members of a market who write its reviews and posts; every fifth is an expert. */
export const community = (market: Market) =>
  members.where((member) => member.phone_no.startsWith(COMMUNITY[market].phone));

export const memberById = (id: string | undefined) => members.find((member) => member._id === id);

/**
 * +62812, 62812 and 0812 become 812, the form that memberByPhone compares with phone_no.
 */
export const nationalNumber = (phone = '') => phone.replace(/^(\+?62|\+?84)?0?/, '');

/** A number matches with or without its calling code or leading zero. */
export function memberByPhone(phone: string | undefined) {
  // A missing number, or one with nothing left after the prefix, matches nobody.
  const national = nationalNumber(phone);
  return national ? members.find((member) => member.phone_no === national) : undefined;
}

/**
 * Just the given address is lower-cased, so a member's stored one must be lower case to be found.
 */
export const memberByEmail = (email: string | undefined) =>
  email ? members.find((member) => member.email === email.toLowerCase()) : undefined;

/** A member as the back ends show them to themselves. */
export function authUser({ password, market, failed_sign_ins, ...member }: Member) {
  return {
    ...member,
    name: `${member.first_name} ${member.last_name}`.trim(),
    phone_no_e164: CALLING_CODE[market] + member.phone_no,
    beauty: member.beauty ?? [],
  } satisfies AuthUser;
}

export const sessions = table<{ token: string; ssoToken: string; memberId: string }>();

export const openSession = (member: Member) =>
  sessions.add({ token: `token-${randomUUID()}`, ssoToken: `sso-${randomUUID()}`, memberId: member._id });

export const memberOfToken = (token: string | undefined) =>
  memberById(sessions.find((session) => session.token === token)?.memberId);
