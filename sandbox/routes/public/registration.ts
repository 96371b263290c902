/*
 * Handles the steps around making an account: one-time codes, email and phone checks, user names
 * and the registration itself. Sending and verifying a code both work out the recipient through
 * recipientOf, so the two requests must carry matching fields for the code to be looked up under
 * the same recipient. The handlers share the members table: verifying a code marks the signed-in
 * member, and registering adds a row and answers with what authUser makes of it.
 */
import type { OtpReceipt, OtpRequest, OtpVerification, PhoneCheck, Registration } from '@/types/auth';
import { textAt } from '@/utils/records';
import {
  authUser,
  memberByEmail,
  memberById,
  memberByPhone,
  members,
  nationalNumber,
  newMember,
} from '../../data/members';
import { checkCode, sendCode } from '../../data/oneTimeCodes';
import { refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { newId } from '../../kit/random';
import { now } from '../../kit/time';

const isTaken = (name: string) => members.rows.some(({ user_name }) => user_name === name);

/**
 * A user_id in the body wins over the signed-in member. The result is empty when neither leads to
 * a member.
 */
const memberOf = (call: Call) => memberById(call.body<OtpVerification>().user_id) ?? call.viewer;

/** The address or number in the request, or else the member's own. */
function recipientOf(call: Call) {
  // Any entity other than 'email' is treated as a phone number. The fallback applies only to null
  // or undefined, so an empty string in the request is kept.
  const { entity, email, phone_no } = call.body<OtpVerification>();
  return entity === 'email' ? (email ?? memberOf(call)?.email) : (phone_no ?? memberOf(call)?.phone_no);
}

function verifyCode(call: Call) {
  const { code, email } = call.body<OtpVerification>();
  // The result is not looked at, so a wrong code has to end the request by throwing; otherwise the
  // next line would report success.
  checkCode(recipientOf(call), code);
  return { is_verified: true, email };
}

export const routes: Routes = {
  'POST /auth/otp/code': (call): OtpReceipt => {
    const recipient = recipientOf(call);
    sendCode(recipient);
    return call.body<OtpRequest>().entity === 'email' ? { email: recipient } : {};
  },

  'POST /auth/otp/verify': (call) => {
    // The code is checked before the member is touched, so a refused code leaves both flags as
    // they were. Without a signed-in member the answer is the only outcome.
    const answer = verifyCode(call);
    const { entity, phone_no } = call.body<OtpVerification>();
    const member = call.viewer;
    if (member && entity === 'email') member.is_verified_email = true;
    if (member && entity === 'phone_no') {
      // The number just verified becomes the member's own; if nationalNumber yields nothing, the
      // old one stays.
      Object.assign(member, {
        is_verified_phone: true,
        phone_no: nationalNumber(phone_no) || member.phone_no,
      });
    }
    return answer;
  },
  'POST /auth/otp-guardian/verify': verifyCode,

  'POST /auth/email/check': (call) => {
    const member = memberByEmail(call.body<{ email: string }>().email);
    // An unknown address is no error here: the missing member itself becomes the answer.
    return member && { email: member.email };
  },

  'GET /auth/phone/check': ({ filter }): PhoneCheck | null => {
    const phone = textAt(filter, 'phone_no') ?? '';
    // Digits only, 8 to 13 of them; a leading plus sign or a space is refused.
    if (!/^\d{8,13}$/.test(phone)) refuse(400, 'INVALID_PHONE_NUMBER', 'The phone number is invalid');
    const member = memberByPhone(phone);
    if (!member) return null;
    const { _id, is_registered_offline, is_profile_created, is_deleted, is_verified_phone } = member;
    // Answered before the refusal below, so a number registered offline does not count as taken.
    if (is_registered_offline) return { _id, user_id: _id, is_registered_offline, is_profile_created };
    const innerError = is_deleted ? [{ is_deleted, is_verified_phone }] : [];
    return refuse(409, 'ALREADY_TAKEN', 'The phone number is taken', { innerError: { innerError } });
  },

  'POST /auth/username/suggestions': (call) => {
    const { user_name = '' } = call.body<{ user_name: string }>();
    // If 'sari' is taken, the candidates are 'saribeauty', 'sariglow' and 'sari88', less those
    // taken as well. A free name gets an empty list.
    const suggestions = ['beauty', 'glow', '88'].map((ending) => user_name + ending);
    return isTaken(user_name) ? suggestions.filter((name) => !isTaken(name)) : [];
  },

  'PUT /auth/username': (call) => {
    const { user_name = '' } = call.body<{ user_name: string }>();
    // The check covers all rows, so a member who sends their present name again is refused too.
    if (!user_name || isTaken(user_name)) refuse(409, 'USERNAME_EXISTS', 'Username is already taken');
    Object.assign(call.member, { user_name, is_user_name_changed: true });
    return { changed_data: user_name };
  },

  'POST /auth/register/mobile': (call) => {
    const body = call.body<Registration>();
    const {
      email = '',
      password = '',
      user_name = '',
      phone_no = '',
      first_name = '',
      last_name = '',
    } = body;
    // Every check runs before members.add, so a refused registration leaves no row behind. An
    // empty user_name skips its check, since a member may have none.
    if (memberByEmail(email)) refuse(409, 'EMAIL_EXISTS');
    if (memberByPhone(phone_no)) refuse(409, 'PHONE_NUMBER_EXISTS');
    if (user_name && isTaken(user_name)) refuse(409, 'USERNAME_EXISTS', 'Username is already taken');
    if (password.length < 6) refuse(400, 'REGISTER_FAILED', 'Register failed');

    const entry = {
      _id: newId(),
      email,
      password,
      user_name,
      phone_no: nationalNumber(phone_no),
      first_name,
      last_name,
    };
    // Both flags start as false; POST /auth/otp/verify turns them on later.
    const profile = {
      gender: body.gender,
      date_of_birth: body.birthday_date,
      is_verified_email: false,
      is_verified_phone: false,
      created_at: now(),
    };
    return authUser(members.add(newMember({ ...entry, market: call.market }, profile)));
  },
};
