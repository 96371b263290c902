/*
 * Hands the call's member to `ownAccount` and answers with its result.
 */
import { ownAccount } from '../../data/profiles/views';
import type { Routes } from '../../kit/call';

export const routes: Routes = {
  'GET /user/me': ({ member }) => ownAccount(member),
};
