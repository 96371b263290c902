/*
 * Signs members in by password, by one-time code or through Facebook, and signs them out again.
 * Each way in first settles which member is meant, then proves the claim, and opens a session only
 * at the end. The count of failed passwords lives on the member, so it carries over between
 * requests.
 */
import type { ActivationCredentials, PasswordCredentials } from '@/types/auth';
import { account } from '../../data/accounts';
import {
  authUser,
  type Member,
  memberByEmail,
  memberById,
  memberByPhone,
  members,
  newMember,
  openSession,
  sessions,
} from '../../data/members';
import { checkCode } from '../../data/oneTimeCodes';
import { found, refuse } from '../../kit/answers';
import type { Routes } from '../../kit/call';

const LOCKED = 'ACCOUNT_LOCKED_FOR_TOO MANY_FAILED_ATTEMPTS!';
/**
 * Indexed by the number of failures before the present one, so the order matters.
 */
const WRONG_PASSWORD_CODES = [
  'INCORRECT_PASSWORD',
  'INCORRECT_PASSWORD',
  'Third_failed_login_attempt',
  'Fourth_failed_login_attempt',
];

const signedIn = (member: Member) => ({ token: openSession(member).token, user: authUser(member) });

/**
 * Tries the login as an email address, then as a phone number, then as a user name. The test for
 * an empty login keeps it from matching members whose user_name is ''.
 */
const memberByLogin = (login = '') =>
  memberByEmail(login) ??
  memberByPhone(login) ??
  members.find(({ user_name }) => login && user_name === login);

export const routes: Routes = {
  'POST /auth/login/mobile': (call) => {
    const { email, password } = call.body<PasswordCredentials>();
    const member = memberByLogin(email);
    if (!member) refuse(404, 'USER_NOT_FOUND', 'User not found');
    if (member.is_deleted) refuse(403, 'USER_ALREADY_REMOVED', 'The account was deleted');
    // The first four wrong passwords take the codes at 0 to 3. The fifth finds none at 4, answers
    // LOCKED and raises the count to 5; from then on 5 > 4 refuses even the right password.
    if (member.failed_sign_ins > WRONG_PASSWORD_CODES.length) refuse(403, LOCKED);
    if (!password || member.password !== password) {
      refuse(400, WRONG_PASSWORD_CODES[member.failed_sign_ins++] ?? LOCKED);
    }
    member.failed_sign_ins = 0;
    return signedIn(member);
  },

  'POST /auth/login/otp': (call) => {
    const { user_id, phone_no, code } = call.body<ActivationCredentials>();
    const member = found(memberById(user_id) ?? memberByPhone(phone_no), 'User');
    // Checked against the number stored for the member, not the one in the request.
    checkCode(member.phone_no, code);
    return signedIn(member);
  },

  // The preview's Facebook gives tokens "sandbox-facebook-<user name>"; an unknown name is a new member.
  'POST /auth/login/facebook': (call) => {
    const [, name] =
      /^sandbox-facebook-(.+)$/.exec(call.body<{ access_token: string }>().access_token ?? '') ?? [];
    if (!name) refuse(401, 'INVALID_TOKEN', 'Facebook did not accept the token');
    const entry = account(name, call.market, '');
    // A member added here has an empty password, so the password route refuses them: an empty one
    // fails its first test and any other fails the comparison.
    const member =
      memberById(entry._id) ??
      members.add(newMember({ ...entry, user_name: '', password: '' }, { is_profile_created: false }));
    // The token sits among the user's own fields here, whereas signedIn nests the user beside it.
    return { ...authUser(member), token: openSession(member).token };
  },

  'POST /users/qr-auth/login': (call) => ({ user_id: call.member._id }),
  'POST /push-notification/save-token': (call) => ({ user_id: call.member._id }),

  'DELETE /auth/logout/mobile': (call) => sessions.remove(({ token }) => token === call.token),
  'GET /auth/logout': () => null,
};
