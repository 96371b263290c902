/*
 * Lists a market's expert reviewers, counts them and derives the roles they hold. The three routes
 * start from the same experts call, so the count applies the call's filter to the same rows that
 * the list receives.
 */
import type { ExpertRole } from '@/types/communityUser';
import { union } from '@/utils/lists';
import { listedUser } from '../../data/community/people';
import { community } from '../../data/members';
import type { Call, Routes } from '../../kit/call';
import { list, matching } from '../../kit/list';
import { categoryTile } from '../../pictures/addresses';

const FEATURED = 6;

/**
 * The featured flag follows the position among the market's experts, set before the call's own
 * filter applies: indexes 0 to 5 are featured, and filtering does not promote a seventh.
 */
const experts = (call: Call) =>
  community(call.market)
    .filter((member) => member.is_expert_reviewer)
    .map((member, index) => ({
      ...listedUser(member, call.viewer),
      is_featured_expert_user: index < FEATURED,
    }));

export const routes: Routes = {
  'GET /expert-users': (call) => list(experts(call), call),

  'GET /expert-users/count': (call) => matching(experts(call), call.filter).length,

  'GET /expert-users/roles': (call) =>
    union(experts(call).flatMap(({ expert_role }) => expert_role ?? [])).map(
      (slug, index): ExpertRole => ({
        slug,
        name: slug.replace('_', ' '),
        image: categoryTile('brush', index * 70),
      }),
    ),
};
