/*
 * Handles invitations by email and phone, and finds friends from a phone book. An invitation is
 * one row per inviter and contact: sending again updates that row through resend instead of adding
 * another. mayReinvite decides whether a repeat is allowed, and the listing reports its answer as
 * is_allow_reinvite.
 */
import type { PhoneBookEntry, ReferralInvite } from '@/types/referral';
import { follows, relationOf } from '../../data/follows';
import { invitations, invitationsBy, mayReinvite } from '../../data/invitations';
import { type Member, memberByEmail, memberByPhone } from '../../data/members';
import { publicProfile } from '../../data/profiles/views';
import { found, refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { list, matching } from '../../kit/list';
import { newId } from '../../kit/random';
import { now } from '../../kit/time';

type Invitation = (typeof invitations.rows)[number];

const ownInvitations = ({ member }: Call) =>
  invitationsBy(member).map((invitation) => ({ ...invitation, is_allow_reinvite: mayReinvite(invitation) }));

/**
 * fields is spread last, so it can replace a default.
 */
const invite = ({ _id }: Member, fields: Partial<ReferralInvite>) =>
  invitations.add({
    _id: newId(),
    invited_by: _id,
    is_registered: false,
    reinvited_count: 0,
    created_at: now(),
    ...fields,
  });

/**
 * Changes the stored row in place: the count goes from 0 to 1 on the first repeat, and created_at
 * then tells the latest sending.
 */
const resend = (invitation: Invitation) =>
  Object.assign(invitation, { reinvited_count: invitation.reinvited_count + 1, created_at: now() });

/**
 * Looks only among the inviter's own invitations, so two members may invite the same address.
 * Lower-casing here must match the lower-casing on storing in inviteByEmail, or capitals would
 * hide an earlier invitation.
 */
const sentTo = (inviter: Member, email: string) =>
  invitationsBy(inviter).find((invitation) => invitation.email === email.toLowerCase());

function inviteByEmail(inviter: Member, email: string) {
  // Wants text, an @, and a dot with text on both sides, without spaces. A missing email arrives
  // as an empty string and fails here.
  if (!/^\S+@\S+\.\S+$/.test(email)) refuse(400, 'INVALID_EMAIL', 'Email is invalid');
  if (memberByEmail(email)) refuse(409, 'EMAIL_EXISTS', 'Email is already registered');
  if (sentTo(inviter, email)) refuse(409, 'ALREADY_INVITED', 'Email has already been invited');
  return invite(inviter, { invitation_mode: 'email', email: email.toLowerCase() });
}

function reinviteByEmail(inviter: Member, email: string) {
  const invitation = found(sentTo(inviter, email), 'Invitation');
  return mayReinvite(invitation)
    ? resend(invitation)
    : refuse(429, 'TOO_SOON', 'This invitation cannot be sent again now');
}

/** The phone has already sent the message, so a repeat that comes too soon is passed over, not refused. */
function recordSms(inviter: Member, { phone, name }: PhoneBookEntry) {
  const earlier = invitationsBy(inviter).find((invitation) => invitation.phone === phone);
  if (!earlier) return invite(inviter, { invitation_mode: 'phone', phone, name });
  return mayReinvite(earlier) ? resend(earlier) : earlier;
}

export const routes: Routes = {
  'GET /user-invitations': (call) => list(ownInvitations(call), call, { limit: 10 }),
  'GET /user-invitations/count': (call) => matching(ownInvitations(call), call.filter).length,

  'POST /user/me/referral': (call) => {
    const { member } = call;
    const { email = '', link_invitation } = call.body<{ email: string; link_invitation: string }>();
    // A link is handed back as it came, without recording an invitation.
    return link_invitation ? { link_invitation } : inviteByEmail(member, email);
  },

  'POST /user-invitations': (call) => {
    const { member } = call;
    const { email = '', contact } = call.body<{ email: string; contact: PhoneBookEntry[] }>();
    // Contacts are recorded in order, so a number listed twice finds the row its first entry made.
    // Without contacts the call means sending an email invitation again.
    return contact ? contact.map((entry) => recordSms(member, entry)) : reinviteByEmail(member, email);
  },

  // Finding a friend follows them.
  'POST /user/contacts/relationship': (call) => {
    const { member } = call;
    const { phone_no = [] } = call.body<{ phone_no: string[] }>();
    // Unknown numbers become empty arrays, which flatMap drops.
    const friends = phone_no
      .flatMap((phone) => memberByPhone(phone) ?? [])
      .filter((other) => other !== member && !other.is_deleted);
    // The relation is read again on each turn, so a friend found under two entries is followed
    // once. 'follow' marks someone not yet followed.
    for (const friend of friends)
      if (relationOf(member, friend) === 'follow')
        follows.add({ follower: member._id, followee: friend._id });
    return friends.map((friend) => publicProfile(friend, member));
  },
};
