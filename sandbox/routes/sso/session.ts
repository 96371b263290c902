import { sessions } from '../../data/members';
import { json, refuse } from '../../kit/answers';
import type { Routes } from '../../kit/call';

export const routes: Routes = {
  'GET /': ({ query }) => {
    const session = sessions.find(({ token }) => token === query.jwt) ?? refuse(401, 'INVALID_TOKEN');
    return json({ results: { data: { sso_token: session.ssoToken } } });
  },
};
