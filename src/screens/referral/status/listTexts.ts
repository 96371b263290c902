import type { InvitationPager } from '@/stores/profile/referral/InvitationLists';

/** A list that has not arrived is not empty. */
export const isEmpty = ({ loaded, items }: InvitationPager) => loaded && items.length === 0;

/** Its blank does not break: the number never stands on a line of its own. */
export const counted = (name: string, count: number | null) =>
  count === null ? name : `${name}\u00A0(${count})`;
