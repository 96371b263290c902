/*
 * Shows profiles and lets members change their own account: details, password, picture,
 * newsletters and deletion. Profile updates, registration and the legal confirmation write through
 * saveProfile, which checks for clashes and copies just the permitted fields. Password changes and
 * deletion write to the member directly.
 */
import type { PasswordChange } from '@/types/auth';
import type { NewsletterChoices, ProfilePayload } from '@/types/profile';
import { textAt } from '@/utils/records';
import { type Member, memberByEmail, memberByPhone, members, sessions } from '../../data/members';
import { ownAccount, publicProfile } from '../../data/profiles/views';
import { found, refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';

/**
 * The fields that a profile body may set. A password or deletion flag in the body is not copied by
 * saveProfile, and satisfies makes the compiler check that each name exists on both the payload
 * and the member.
 */
const EDITABLE = [
  'first_name',
  'last_name',
  'user_name',
  'email',
  'phone_no',
  'image',
  'bio',
  'gender',
  'date_of_birth',
  'province',
  'city',
  'social',
  'expert_profile_banner',
  'meet_your_expert_banner',
  'is_agree_to_legal_statements',
] satisfies (keyof ProfilePayload & keyof Member)[];

/**
 * Without a name nothing is searched, or members who have no user_name would match undefined.
 */
const memberNamed = (name?: string) =>
  name ? members.find(({ user_name }) => user_name === name) : undefined;

/** The caller, who must be the member that the path names. */
const selfAt = (call: Call) =>
  call.member._id === call.param('id') ? call.member : refuse(403, 'FORBIDDEN', 'This is not your account');

function saveProfile(member: Member, body: ProfilePayload) {
  // Members may send their own current name, email or phone again without causing a conflict.
  const isAnothers = (holder?: Member) => holder && holder !== member;
  if (isAnothers(memberNamed(body.user_name))) refuse(409, 'USERNAME_EXISTS', 'Username is already taken');
  if (isAnothers(memberByEmail(body.email))) refuse(409, 'EMAIL_EXISTS', 'Email is already registered');
  if (isAnothers(memberByPhone(body.phone_no)))
    refuse(409, 'PHONE_NUMBER_EXISTS', 'Phone number is already registered');

  for (const field of EDITABLE) {
    // A field left out keeps its value, while an empty string is written. This loop runs after the
    // three conflict checks, so a refused call changes nothing.
    if (body[field] !== undefined) Object.assign(member, { [field]: body[field] });
  }
  return ownAccount(member);
}

function completeRegistration(call: Call) {
  const body = call.body<ProfilePayload>();
  // Runs first, so a conflict leaves the registration incomplete and the password as it was.
  saveProfile(call.member, body);
  return ownAccount(
    Object.assign(call.member, { is_profile_created: true, password: body.password ?? call.member.password }),
  );
}

export const routes: Routes = {
  'GET /profile': ({ filter, viewer }) => {
    const name = textAt(filter, 'user_name');
    if (!name) refuse(400, 'BAD_REQUEST', 'user_name is required', { errorCode: 'MISSING_PARAMETER' });
    const member = memberNamed(name);
    // A deleted member is reported as not found, just like an unknown name.
    const shown = found(member?.is_deleted ? undefined : member, 'User');
    // Members see their full account under their own name; others get the public profile.
    return shown === viewer ? ownAccount(shown) : publicProfile(shown, viewer);
  },

  'GET /user/me': ({ member }) => ownAccount(member),

  'PUT /users/:id': (call) => saveProfile(selfAt(call), call.body()),
  'POST /auth/quick-register': completeRegistration,
  'POST /auth/register/update': completeRegistration,

  'DELETE /user/profile-picture': (call) => {
    if (call.body().user_name !== call.member.user_name) refuse(403, 'FORBIDDEN', 'This is not your picture');
    call.member.image = undefined;
  },

  'POST /user/me/preferences': (call) => {
    const { is_subscribings_set, subscribings } = call.body<NewsletterChoices>();
    Object.assign(call.member, { is_subscribings_set, subscribings });
    return { is_subscribings_set, subscribings };
  },

  'POST /auth/change-password': (call) => {
    const { current_password, new_password = '' } = call.body<PasswordChange>();
    // The current password is checked before the new one's length, so a wrong one is reported
    // first.
    if (current_password !== call.member.password) {
      refuse(400, 'BAD_REQUEST', 'The password is incorrect', { errorCode: 'INCORRECT_PASSWORD' });
    }
    if (new_password.length < 6) refuse(400, 'BAD_REQUEST', 'Password minimum 6 characters required');
    call.member.password = new_password;
    return { user_id: call.member._id };
  },

  'POST /user/legal-statement/confirm': ({ member }) =>
    saveProfile(member, { is_agree_to_legal_statements: true }),

  'DELETE /user/:id/status': (call) => {
    const member = selfAt(call);
    // The record stays and is merely marked, which is what the profile lookup tests.
    member.is_deleted = true;
    // Ends all of the member's sessions, not just the one making this call.
    sessions.remove(({ memberId }) => memberId === member._id);
    return { _id: member._id, is_deleted: true };
  },
};
