import type { InvitationPager } from '@/stores/profile/referral/InvitationLists';

/** A list that has not arrived is not empty. */
export const isEmpty = ({ loaded, items }: InvitationPager) => loaded && items.length === 0;

export const counted = (name: string, count: number | null) => (count === null ? name : `${name} (${count})`);
