import {
  API_PROFILE_KIVO,
  API_REMOVE_PROFILE_PICTURE,
  API_UPDATE_NEWS_LETTER,
  API_USERS,
  GET_EMAIL_NEWSLETTER,
} from '@/config/endpoints';
import { accountsService } from '@/services/accounts';
import { client } from '@/services/http/client';
import { repeatablePost } from '@/services/http/make';
import { read } from '@/services/http/read';
import type { ApiResponse } from '@/types/api';
import type { NewsletterChoices, ProfilePayload, UserAccount, UserProfile } from '@/types/profile';
import { path } from '@/utils/address';

export const profile = {
  getProfile: (user_name: string) =>
    read<UserProfile>(API_PROFILE_KIVO, { filter: JSON.stringify({ user_name }) }),

  updateUsersProfile: ({ userId, payload }: { userId: string; payload: ProfilePayload }) =>
    client.put<ApiResponse<UserProfile>>(path`${API_USERS}/${userId}`, payload),

  removeProfilePicture: ({ user_name }: { user_name: string }) =>
    client.delete<ApiResponse>(API_REMOVE_PROFILE_PICTURE, { data: { user_name } }),

  getEmailNewsLetter: () => read<UserAccount & NewsletterChoices>(GET_EMAIL_NEWSLETTER),

  updateEmailNewsLetter: ({ is_subscribings_set, subscribings }: NewsletterChoices) =>
    repeatablePost<NewsletterChoices>(API_UPDATE_NEWS_LETTER, {
      is_subscribings_set,
      subscribings,
    }),

  getBeautyProfileDetails: accountsService.getUser,

  fetchUserProfileData: accountsService.getUser,
};
