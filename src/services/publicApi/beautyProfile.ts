import { API_TAGS_KIVO, GET_BEAUTY_PROFILE, POST_EDITBEAUTY_PROFILE } from '@/config/endpoints';
import { repeatablePost } from '@/services/http/make';
import { read } from '@/services/http/read';
import type { BeautyTagGroup, ChosenTagGroup } from '@/types/beauty';
import type { UserProfile } from '@/types/profile';

type PhonePlatform = 'android' | 'ios';

const saveTags = (tags: Record<string, ChosenTagGroup[]>, platform: PhonePlatform) =>
  repeatablePost<UserProfile>(`${POST_EDITBEAUTY_PROFILE}/user/me/tags`, {
    ...tags,
    beauty_profile_created_from: `kivo_${platform}_edit_profile`,
  });

export const beautyProfile = {
  getBeautyProfile: ({ _id }: { _id: string }) =>
    read<BeautyTagGroup[]>(`${GET_BEAUTY_PROFILE}/user/me/beauty-profile`, {
      filter: { _id },
      fields: 'beauty',
    }),

  getMyInterest: ({ _id }: { _id: string }) =>
    read<Pick<UserProfile, '_id' | 'interest'>[]>(`${GET_BEAUTY_PROFILE}/users`, {
      filter: { _id },
      fields: 'interest',
    }),

  getListBeautyProfile: () =>
    read<BeautyTagGroup[]>(API_TAGS_KIVO, { type: 'beauty-profile', sort: 'my_sql_id' }),

  getListMyInterestProfile: () => read<BeautyTagGroup[]>(API_TAGS_KIVO, { type: 'beauty-interest' }),

  postEditBeautyProfile: ({ beauty }: { beauty: ChosenTagGroup[] }, platform: PhonePlatform) =>
    saveTags({ beauty }, platform),

  postInterestProfile: ({ interest }: { interest: ChosenTagGroup[] }, platform: PhonePlatform) =>
    saveTags({ interest }, platform),

  getConcernTagsApi: (codes: string[]) =>
    read<BeautyTagGroup[]>(API_TAGS_KIVO, {
      filter: JSON.stringify({ code: { $in: codes }, type: 'beauty-profile' }),
    }),
};
