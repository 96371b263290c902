import { API_USERS } from '@/config/endpoints';
import { repeatablePost } from '@/services/http/make';
import type { ApiResponse } from '@/types/api';
import type { UserReport } from '@/types/auth';
import { client } from '../http/client';

export const moderation = {
  reportUser: (body: UserReport) => repeatablePost(`${API_USERS}/report`, body),

  blockUser: (body: { _id: string }) => repeatablePost(`${API_USERS}/block`, body),

  unblockUser: (body: { _id: string }) => client.delete<ApiResponse>(`${API_USERS}/block`, { data: body }),
};
