import { useEffect } from 'react';
import { useReads } from '@/hooks/useReads';
import { useStores } from '@/stores/useStores';

/** For an observer: the members among the numbers. All start as followed, for the lookup follows them. */
export function useContactMembers(numbers: string[]) {
  const { invitations, follows, account } = useStores().profileStore;
  const members = invitations.getAllUserByNumberResponse ?? [];

  async function lookUp() {
    const found = await invitations.getAllUserByNumber(numbers);
    if (found.status === 'fulfilled') follows.relate(found.data, 'following');
    return found;
  }
  const { isReading, hasFailed, read } = useReads(() => [lookUp()]);

  useEffect(() => {
    const linkLoaded = account.userProfileData ? Promise.resolve() : account.fetchUserProfileData();
    void linkLoaded.then(() => invitations.updateShareLink());
  }, [invitations, account]);

  async function followAll() {
    const { status } = await follows.bulkFollow({ ids: members.map(({ _id }) => ({ _id })) });
    if (status === 'fulfilled') follows.relate(members, 'following');
  }

  return {
    members,
    isLoading: isReading,
    retry: hasFailed ? read : undefined,
    canFollowAll:
      !follows.bulkFollowLoading && members.some(({ id }) => !follows.isFollowing(id, 'following')),
    followAll,
  };
}
