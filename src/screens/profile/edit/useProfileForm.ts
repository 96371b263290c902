import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { DEFAULT_PROFILE_PICTURE } from '@/assets';
import { useProfileReload } from '@/hooks/useProfileReload';
import type { ProfileImages } from '@/stores/profile/own/profileImages';
import { useStores } from '@/stores/useStores';
import type { UserProfile } from '@/types/profile';
import type { ProfileEditParams } from '@/types/routes/profile';
import { completionFlag } from '@/utils/completionFlag';
import { showToast } from '@/utils/toast';
import { isCompletion } from '../completion';
import type { ProfileValues } from './profileValues';
import { completionPayload, editPayload, valuesOf } from './profileValues';
import { usePhoneError } from './usePhoneError';

export type ProfileFormState = ReturnType<typeof useProfileForm>;

/** What the member has not touched follows the profile, which another tab's form may change. For an observer. */
export function useProfileForm(profile: UserProfile, params: ProfileEditParams) {
  const { source, new_phone_no } = params;
  const navigation = useNavigation();
  const { authStore, profileStore } = useStores();
  const { editor, account } = profileStore;
  const reloadProfile = useProfileReload();
  const [edits, setEdits] = useState<Partial<ProfileValues>>({});
  const values = { ...valuesOf(profile, authStore.user?.date_of_birth), ...edits };
  const [imageData, setImageData] = useState<ProfileImages>({});
  const phone = usePhoneError(values.phone_no, profile);
  const change = useCallback(
    (fields: Partial<ProfileValues>) => setEdits((last) => ({ ...last, ...fields })),
    [],
  );

  useEffect(() => {
    if (new_phone_no) change({ phone_no: new_phone_no });
  }, [new_phone_no, change]);

  const pictures = { imageData, isPictureRemoved: imageData.profile === DEFAULT_PROFILE_PICTURE };

  async function save() {
    const { status } = await editor.updateUsersProfileData({
      ...pictures,
      userId: profile._id,
      payload: editPayload(profile, values),
    });
    if (status !== 'fulfilled') return;
    showToast({ text1: 'Profilmu berhasil di update' });
    void account.fetchUserProfileData();
    if (navigation.isFocused()) navigation.goBack();
  }

  async function complete() {
    const { status } = await editor.updateRegisterData({
      ...pictures,
      payload: completionPayload(profile, values),
    });
    if (status !== 'fulfilled') return;
    await completionFlag.lower();
    reloadProfile();
    if (navigation.isFocused()) navigation.navigate('EditBeautyProfileScreen', { source: 'CompleteProfile' });
  }

  return {
    profile,
    values,
    change,
    imageData,
    changeImages: (picked: ProfileImages) => setImageData((last) => ({ ...last, ...picked })),
    phone,
    canSubmit: Boolean(values.date_of_birth && values.province && values.city && !phone.error),
    isBusy:
      editor.updateUsersProfileLoading || editor.updateRegisterLoading || authStore.otp.getOtpCodeLoading,
    submit: isCompletion(source) ? complete : save,
  };
}
