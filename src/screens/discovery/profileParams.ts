import type { ListedUser } from '@/types/communityUser';

export const profileParams = ({ first_name, last_name, user_name }: ListedUser, userID: string) => ({
  title: [first_name, last_name].filter(Boolean).join(' '),
  userID,
  userName: user_name,
});
