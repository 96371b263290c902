/*
 * Turns a member into the view others get and the view the member gets, both starting from
 * authUser and adding follow counts. publicProfile names each field it passes on, while ownAccount
 * spreads the whole result of authUser, so a new field there reaches only the member's own view by
 * itself. In ownAccount the empty interests and the birthday stand before the spread as fallbacks,
 * and what follows the spread overrides it. Counts, level and points are worked out on each call.
 */
import type { UserAccount, UserProfile } from '@/types/profile';
import { origin } from '../../kit/origin';
import { addressesOf, defaultAddressOf } from '../addresses';
import { hasBlocked } from '../blocks';
import { followeesOf, followersOf, relationOf } from '../follows';
import { REFERRAL_POINTS, referralsOf } from '../invitations';
import { authUser, type Member } from '../members';
import { ordersOf } from '../orders/orders';
import { pointsOf } from '../points';
import { MARKET_COUNTRY } from '../regions';
import { levelOf } from '../tiers';

const followCounts = (member: Member) => ({
  follower_count: followersOf(member).length,
  followee_count: followeesOf(member).length,
});

/**
 * A member without beauty tags, or with an empty list, has not reached the second milestone. With
 * neither condition met the result is an empty list.
 */
const milestonesOf = ({ is_profile_created, beauty }: Member) => [
  ...(is_profile_created ? ['completed_profile'] : []),
  ...(beauty?.length ? ['completed_beauty_profile'] : []),
];

/** A member as anyone may see them: no contact data. */
export function publicProfile(member: Member, viewer?: Member): UserProfile {
  // Fields are picked by name, with no rest or spread, so that contact data in the result of
  // authUser stays out of the public view. Keep it that way when adding a field.
  const { _id, id, user_name, name, first_name, last_name, image, bio, social, user_level } =
    authUser(member);
  // The expert fields are read from the member itself and not from authUser. They are undefined
  // for a member who has none.
  const { is_expert_reviewer, expert_role, expert_profile_banner, meet_your_expert_banner } = member;
  return {
    _id,
    id,
    user_name,
    name,
    first_name,
    last_name,
    image,
    bio,
    social,
    user_level,
    is_expert_reviewer,
    expert_role,
    expert_profile_banner,
    meet_your_expert_banner,
    ...followCounts(member),
    beauty: member.beauty ?? [],
    interest: member.interest ?? [],
    has_relation: relationOf(viewer, member),
    is_blocked: hasBlocked(viewer?._id, member._id),
  };
}

/** Everything a member may see of themselves. */
export const ownAccount = (member: Member): UserAccount => ({
  interest: [],
  birthday_date: member.date_of_birth,
  ...authUser(member),
  ...followCounts(member),
  locale: member.market === 'vn' ? 'vi' : 'id',
  country: MARKET_COUNTRY[member.market],
  address: addressesOf(member),
  address_id: defaultAddressOf(member)?._id,
  level: levelOf(member),
  points: { count: pointsOf(member) },
  milestone: milestonesOf(member),
  is_already_order: ordersOf(member).length > 0,
  is_fb_registered_pending: !member.user_name,
  referral_url: `${origin()}/web/community/invite/${member.user_name}`,
  total_points_by_referrals_vi:
    member.market === 'vn' ? referralsOf(member).length * REFERRAL_POINTS : undefined,
});
