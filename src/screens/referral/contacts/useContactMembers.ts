import { useLayoutEffect } from 'react';
import { useStores } from '@/stores/useStores';

/** For an observer: the members among the numbers. All start as followed, for the lookup follows them. */
export function useContactMembers(numbers: string[]) {
  const { invitations, follows, account } = useStores().profileStore;
  const members = invitations.getAllUserByNumberResponse ?? [];

  useLayoutEffect(() => {
    void invitations.getAllUserByNumber(numbers).then((found) => {
      if (found.status === 'fulfilled') follows.relate(found.data, 'following');
    });
    const linkLoaded = account.userProfileData ? Promise.resolve() : account.fetchUserProfileData();
    void linkLoaded.then(() => invitations.updateShareLink());
  }, [invitations, follows, account, numbers]);

  async function followAll() {
    const { status } = await follows.bulkFollow({ ids: members.map(({ _id }) => ({ _id })) });
    if (status === 'fulfilled') follows.relate(members, 'following');
  }

  return {
    members,
    isLoading: invitations.getAllUserByNumberLoading,
    canFollowAll:
      !follows.bulkFollowLoading && members.some(({ id }) => !follows.isFollowing(id, 'following')),
    followAll,
  };
}
