import type { CampaignCategoryGroup, CampaignProductGroup } from '@/types/campaign';

/** A page's product groups; absent while they load. */
export type Groups = readonly CampaignProductGroup[] | null;

/** The categories inside a tab arrive whole, without paging fields. */
export type CategoryGroup = CampaignProductGroup & Partial<CampaignCategoryGroup>;

export const groupTitled = (groups: Groups | undefined, title: string | undefined) =>
  groups?.find((group) => group.title === title);

export const categoryGroupOf = (groups: readonly CategoryGroup[], section: string, category: string) =>
  groups.find(({ title, parent_title = section }) => title === category && parent_title === section);

const RAIL_STEP = 5;
const RAIL_LIMIT = 15;

/** The offset of a rail's next page, if it gets one: past its third, "See all" takes over. */
export function nextRailSkip(skip: number, listedCount: number | undefined) {
  const next = skip + RAIL_STEP;
  return skip < (listedCount || 10) && next < RAIL_LIMIT ? next : undefined;
}
