/*
 * Serves the loyalty programme's texts, rewards, tier rules, tier notices and points transactions.
 * A reward_name in the query becomes a filter condition, but one in the filter itself replaces it
 * because it is spread later.
 */
import { transactionsOf } from '../../data/points';
import { FAQ, REWARDS, TERMS } from '../../data/programmeTexts';
import { tierNotices, tierRulesOf } from '../../data/tiers';
import type { Routes } from '../../kit/call';
import { list } from '../../kit/list';

export const routes: Routes = {
  'GET /feature-config/faq': (call) => list(FAQ, call),
  'GET /feature-config/tnc': (call) => list(TERMS, call),

  'GET /rewards': (call) =>
    list(REWARDS, call, { filter: { reward_name: call.query.reward_name, ...call.filter } }),

  'GET /user/rewards': ({ member }) => tierRulesOf(member),

  'GET /user/me/rewards/level': ({ member }) => tierNotices.where(({ user_id }) => user_id === member._id),

  'POST /user/:id/rewards/:reward/popup': (call) => {
    const { _id } = call.member;
    // Both ids must match, so other members keep their notice for the same reward.
    tierNotices.remove(({ user_id, reward_id }) => user_id === _id && reward_id === call.param('reward'));
  },

  'GET /user/me/transactions': (call) => list(transactionsOf(call.member), call, { sort: '-created_at' }),
};
