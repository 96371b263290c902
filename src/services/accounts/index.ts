import { API_USER_ACCOUNTS } from '@/config/endpoints';
import { client } from '@/services/http/client';
import type { ApiResponse } from '@/types/api';
import type { UserAccount } from '@/types/profile';

export const accountsService = {
  getUser: () => client.get<ApiResponse<UserAccount>>(API_USER_ACCOUNTS),
};
