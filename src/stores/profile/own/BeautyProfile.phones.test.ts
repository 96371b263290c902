import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { Platform } from 'react-native';
import type { BeautyTagGroup } from '@/types/beauty';

const firstTags = (catalogue: BeautyTagGroup[] | null) =>
  (catalogue ?? []).map(({ code = '', type, subtags = [] }) => ({
    name: code,
    type,
    subtags: subtags.slice(0, 1),
  }));

test('a new member fills in the beauty profile and the interests from the catalogues', async () => {
  const { tags, beauty, account } = (await startApp(ACCOUNTS.mai)).profileStore;
  await Promise.all([
    tags.getListBeautyProfileData(),
    tags.getListMyInterestProfileData(),
    account.getBeautyProfileDetails(),
  ]);
  expect(account.userBeautyProfileData).toMatchObject({ beauty: [], interest: [] });

  await beauty.postEditBeautyProfileData({ beauty: firstTags(tags.getListBeautyProfileResponse) });
  await beauty.postInterestProfileData({ interest: firstTags(tags.getListMyInterestProfileResponse) });
  await Promise.all([
    beauty.getBeautyProfileData(ACCOUNTS.mai),
    beauty.getMyInterestData(ACCOUNTS.mai),
    account.fetchUserProfileData(),
  ]);

  expect(beauty.getBeautyProfileResponse?.[0]).toMatchObject({
    name: 'jenis-kulit',
    subtags: [{ code: 'kulit_normal' }],
  });
  expect(beauty.getMyInterestResponse?.[0]?.interest).toHaveLength(2);
  expect(account.userProfileData?.milestone).toContain('completed_beauty_profile');
  const [save] = await sandbox.requests('/me/tags');
  expect(save?.body).toMatchObject({ beauty_profile_created_from: `kivo_${Platform.OS}_edit_profile` });
});
