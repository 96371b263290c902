import { API_USER_ACCOUNTS } from '@/config/endpoints';
import { read } from '@/services/http/read';
import type { UserAccount } from '@/types/profile';

export const accountsService = {
  getUser: () => read<UserAccount>(API_USER_ACCOUNTS),
};
