/*
 * Keeps who follows whom as follower and followee pairs, and lists people for following, for
 * suggestions and for search. Ids from a path or body become members through named before a pair
 * is touched. Lists of people pass through listedUser, which takes the viewer as well as the
 * member.
 */
import { groupBy } from '@/utils/lists';
import { listedUser } from '../../data/community/people';
import { reviewsWhere } from '../../data/community/reviews';
import { findUsers } from '../../data/community/search';
import { followeesOf, followersOf, follows } from '../../data/follows';
import { community, type Member, memberById } from '../../data/members';
import { found, refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { list, paged } from '../../kit/list';

const named = (id: string) => found(memberById(id), 'User');

function unfollow(member: Member, other: Member) {
  follows.remove(({ follower, followee }) => follower === member._id && followee === other._id);
}

function follow(member: Member, other: Member) {
  // Compares object identity, so it relies on the caller and the looked-up member being the same
  // object in the members data.
  if (member === other) refuse(400, 'INVALID_USER', 'You cannot follow yourself');
  // Removing the pair first keeps it single when someone follows the same member twice.
  unfollow(member, other);
  follows.add({ follower: member._id, followee: other._id });
}

const page = (people: Member[], call: Call) =>
  paged(people, call).map((member) => listedUser(member, call.viewer));

export const routes: Routes = {
  'POST /user/:id/follow': (call) => follow(call.member, named(call.param('id'))),

  'POST /user/:id/unfollow': (call) => unfollow(call.member, named(call.param('id'))),

  'POST /user/follow': (call) => {
    const { member } = call;
    // Members are followed one at a time: a refusal at the third id leaves the first two followed.
    // A body without ids does nothing.
    for (const { _id } of call.body<{ ids: { _id: string }[] }>().ids ?? []) follow(member, named(_id));
  },

  'GET /user/:id/follower': (call) => page(followersOf(named(call.param('id'))), call),

  'GET /user/:id/followee': (call) => page(followeesOf(named(call.param('id'))), call),

  'GET /users/random': (call) => {
    const { viewer, market } = call;
    // Grouped once up front, so that the reviews are not scanned again for each member; someone
    // without reviews gets 0.
    const reviews = groupBy(
      reviewsWhere(market, () => true),
      ({ memberId }) => memberId,
    );
    const strangers = community(market)
      .filter((member) => member !== viewer)
      .map((member) => ({
        ...listedUser(member, viewer),
        total_add_reviews: reviews.get(member._id)?.length ?? 0,
      }))
      .filter(({ has_relation, is_blocked }) => has_relation === 'follow' && !is_blocked);
    return list(strangers, call);
  },

  'GET /search': (call) => paged(findUsers(call.query.keyword ?? '', call), call),
};
