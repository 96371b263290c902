/*
 * Seeds twenty referral invitations for each of the two demo members and answers which ones earned
 * a reward or may be sent again. The friends come from the community of the inviter's market: five
 * who joined, twelve invited by e-mail and three by phone.
 */
import type { ReferralInvite } from '@/types/referral';
import { idOf } from '../kit/random';
import { table } from '../kit/state';
import { daysAgo } from '../kit/time';
import { ACCOUNTS, type Account } from './accounts';
import { community } from './members';

export const REFERRAL_POINTS = 50;

type Invitation = ReferralInvite & { created_at: string; reinvited_count: number };

/**
 * Of the five who joined, index 3 lacks both profiles and index 4 a verified phone, so referralsOf
 * finds three here.
 */
function invitationsOf(inviter: Account): Invitation[] {
  const friends = community(inviter.market);
  const joined = friends.slice(0, 5).map(({ user_name, image }, index) => ({
    user_name,
    image,
    is_registered: true,
    is_completed_profile: index !== 3,
    is_verified_phone: index !== 4,
    is_beauty_profile_completed: index !== 3,
  }));
  // More than a page, among them one that has been re-sent as often as is allowed.
  const byEmail = friends.slice(5, 17).map(({ user_name }, index) => ({
    invitation_mode: 'email' as const,
    email: `${user_name}@mail.example`,
    reinvited_count: index === 1 ? 3 : 0,
  }));
  const byPhone = friends.slice(17, 20).map(({ first_name }, index) => ({
    invitation_mode: 'phone' as const,
    name: first_name,
    phone: `0${inviter.phone_no.slice(0, -3)}90${index}`,
  }));

  // Spreading the fields last lets them override the defaults, such as is_registered for those who
  // joined. Ages run from 2 days at index 0 to 59 at index 19, so the one-day wait of mayReinvite
  // is already over.
  return [...joined, ...byEmail, ...byPhone].map((fields, index) => ({
    _id: idOf(`invitation ${inviter._id} ${index}`),
    invited_by: inviter._id,
    is_registered: false,
    reinvited_count: 0,
    created_at: daysAgo(2 + index * 3),
    ...fields,
  }));
}

export const invitations = table(() => [ACCOUNTS.sari, ACCOUNTS.linh].flatMap(invitationsOf));

export const invitationsBy = ({ _id }: { _id: string }) =>
  invitations.where(({ invited_by }) => invited_by === _id);

/** The invitations that have earned their reward. */
export const referralsOf = (inviter: { _id: string }) =>
  invitationsBy(inviter).filter((friend) => friend.is_completed_profile && friend.is_verified_phone);

export const mayReinvite = ({ is_registered, reinvited_count, created_at }: Invitation) =>
  !is_registered && reinvited_count < 3 && created_at < daysAgo(1);
