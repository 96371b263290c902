import { type Member, memberById } from '../../data/members';
import { TIER_NAMES, tierNotices } from '../../data/tiers';
import { found } from '../../kit/answers';
import type { Routes } from '../../kit/call';
import { newId } from '../../kit/random';

export const routes: Routes = {
  /** Changes fields of the member with this `_id`. A new `user_level` is announced to them. */
  'POST /member': (call) => {
    const change = call.body<Member>();
    const member = found(memberById(change._id), 'Member');
    const rise =
      TIER_NAMES.indexOf(change.user_level ?? member.user_level ?? '') -
      TIER_NAMES.indexOf(member.user_level ?? '');
    if (rise !== 0) tierNotices.add({ user_id: member._id, reward_id: newId(), is_level_up: rise > 0 });
    Object.assign(member, change);
  },
};
