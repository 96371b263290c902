/*
 * Resets a forgotten password by a code sent to the phone or by a link made of a key and a token.
 * The first route starts one of the two, the check route tests a link, and the last route accepts
 * either proof and stores the password.
 */
import type { ForgotPasswordRequest, PasswordReset } from '@/types/auth';
import { memberByEmail, memberById, memberByPhone } from '../../data/members';
import { checkCode, sendCode } from '../../data/oneTimeCodes';
import { found, refuse } from '../../kit/answers';
import type { Routes } from '../../kit/call';
import { newId } from '../../kit/random';
import { table } from '../../kit/state';

/** The links that the back end would have sent by e-mail. */
export const resetLinks = table<{ user_id: string; password_key: string; password_token: string }>();

/**
 * Key and token must match on the same link; a link already removed gives the same refusal.
 */
const linkOf = ({ password_key, password_token }: Partial<PasswordReset>) =>
  resetLinks.find((link) => link.password_key === password_key && link.password_token === password_token) ??
  refuse(400, 'SESSION_EXPIRED', 'The link has expired');

export const routes: Routes = {
  'POST /auth/forget-password': (call) => {
    const { email, phone_no } = call.body<ForgotPasswordRequest>();
    const member = found(memberByEmail(email) ?? memberByPhone(phone_no), 'User');
    if (member.is_deleted) refuse(403, 'USER_ALREADY_REMOVED', 'The account was deleted');
    if (phone_no) sendCode(phone_no);
    else resetLinks.add({ user_id: member._id, password_key: newId(), password_token: newId() });
    return { user_id: member._id };
  },

  'POST /auth/reset-password-check': (call) => ({ user_id: linkOf(call.body()).user_id }),

  'POST /auth/reset-password': (call) => {
    const body = call.body<PasswordReset>();
    const { new_password = '', code } = body;
    // With a code the body names the member and the code is then checked against that member's
    // phone; otherwise the link decides whose password changes.
    const member = found(memberById(code ? body.user_id : linkOf(body).user_id), 'User');
    if (code) checkCode(member.phone_no, code);
    if (new_password.length < 6) refuse(400, 'Password minimum 6 characters required');
    if (new_password === member.password) refuse(400, 'REPEAT_PASSWORD');

    // Also clears the failed sign-ins counted against the old password.
    Object.assign(member, { password: new_password, failed_sign_ins: 0 });
    // Drops the member's other links too, so none can reset the password again.
    resetLinks.remove(({ user_id }) => user_id === member._id);
    return { user_id: member._id };
  },
};
