import type { Account } from '../../data/accounts';
import { authUser, memberById, openSession } from '../../data/members';
import { found } from '../../kit/answers';
import type { Routes } from '../../kit/call';

export const routes: Routes = {
  'POST /sessions': (call) => {
    const member = found(memberById(call.body<Account>()._id), 'Member');
    const { token, ssoToken } = openSession(member);
    return { token, ssoToken, user: authUser(member) };
  },
};
