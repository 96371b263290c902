/*
 * Resolves the caller and the member named in the body, then adds or removes a block between them.
 */
import type { UserReport } from '@/types/auth';
import { blocks } from '../../data/blocks';
import { memberById } from '../../data/members';
import { found } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';

const partiesOf = (call: Call) => ({
  memberId: call.member._id,
  blockedId: found(memberById(call.body<UserReport>()._id), 'User')._id,
});

export const routes: Routes = {
  'POST /users/report': (call) => ({ _id: partiesOf(call).blockedId }),

  'POST /users/block': (call) => blocks.add(partiesOf(call)),

  'DELETE /users/block': (call) => {
    const { memberId, blockedId } = partiesOf(call);
    // The pair has a direction: a block that the other member placed on the caller stays.
    blocks.remove((block) => block.memberId === memberId && block.blockedId === blockedId);
  },
};
