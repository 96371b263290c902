import { useLayoutEffect, useState } from 'react';
import { useStores } from '@/stores/useStores';
import type { ContactMember } from '@/types/referral';

/** For an observer: the members among the numbers. All start as followed, for the lookup follows them. */
export function useContactMembers(numbers: string[]) {
  const { invitations, follows, account } = useStores().profileStore;
  const members = invitations.getAllUserByNumberResponse ?? [];
  const [unfollowed, setUnfollowed] = useState<ContactMember[]>([]);

  useLayoutEffect(() => {
    void invitations.getAllUserByNumber(numbers);
    const linkLoaded = account.userProfileData ? Promise.resolve() : account.fetchUserProfileData();
    void linkLoaded.then(() => invitations.updateShareLink());
  }, [invitations, account, numbers]);

  const isFollowed = (member: ContactMember) => !unfollowed.includes(member);

  const mark = (member: ContactMember, follow: boolean) =>
    setUnfollowed((held) => (follow ? held.filter((other) => other !== member) : [...held, member]));

  async function toggle(member: ContactMember) {
    const follow = !isFollowed(member);
    mark(member, follow);
    const { status } = await (follow ? follows.followUser(member.id) : follows.unfollowUser(member.id));
    if (status === 'rejected') mark(member, !follow);
  }

  async function followAll() {
    setUnfollowed([]);
    const { status } = await follows.bulkFollow({ ids: members.map(({ _id }) => ({ _id })) });
    if (status === 'rejected') setUnfollowed(unfollowed);
  }

  return { members, isLoading: invitations.getAllUserByNumberLoading, isFollowed, toggle, followAll };
}
