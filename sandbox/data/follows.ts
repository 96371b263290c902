/*
 * Keeps who follows whom as pairs of member ids and answers followers, followees and relations
 * from that one table. The seed links members within a demo member's own market. Ids that
 * memberById does not find drop out of the lists.
 */
import type { FollowRelation } from '@/types/profile';
import { dice } from '../kit/random';
import { table } from '../kit/state';
import { ACCOUNTS } from './accounts';
import { community, type Member, memberById } from './members';

type Person = Pick<Member, '_id'>;

/**
 * Members can come up among their own followees, as the seed picks from a list that holds them
 * too, so they are dropped here.
 */
const following = (follower: Person, followees: Person[]) =>
  followees
    .filter(({ _id }) => _id !== follower._id)
    .map(({ _id }) => ({ follower: follower._id, followee: _id }));

/** Each demo member follows the first twelve of the community and is followed by the last fourteen. */
export const follows = table(() =>
  [ACCOUNTS.sari, ACCOUNTS.linh].flatMap((demo) => {
    const others = community(demo.market);
    return [
      ...following(demo, others.slice(0, 12)),
      ...others.slice(-14).flatMap((member) => following(member, [demo])),
      ...others.flatMap((member) => following(member, dice(`follows ${member._id}`).some(others, 8))),
    ];
  }),
);

export const followersOf = ({ _id }: Person) =>
  follows.where(({ followee }) => followee === _id).flatMap(({ follower }) => memberById(follower) ?? []);

export const followeesOf = ({ _id }: Person) =>
  follows.where(({ follower }) => follower === _id).flatMap(({ followee }) => memberById(followee) ?? []);

const isFollowing = (one: Person, other: Person) =>
  follows.rows.some(({ follower, followee }) => follower === one._id && followee === other._id);

/**
 * Without a viewer, or when just the other one follows, the answer is 'follow'; 'friend' needs
 * both directions.
 */
export function relationOf(viewer: Person | undefined, other: Person): FollowRelation {
  if (!viewer || !isFollowing(viewer, other)) return 'follow';
  return isFollowing(other, viewer) ? 'friend' : 'following';
}
