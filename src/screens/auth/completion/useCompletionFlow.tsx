import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Header } from '@/components';
import { useHardwareBack } from '@/hooks/useHardwareBack';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useStableCallback } from '@/hooks/useStableCallback';
import { useStores } from '@/stores/useStores';
import type { ScreenProps } from '@/types/navigation';
import type { ProfilePayload } from '@/types/profile';
import { completionFlag } from '@/utils/completionFlag';
import { showSuccessToast } from '@/utils/toast';
import { openProfileEdit, resetToTabs } from '../common/flowEnds';

const SUCCESS_MS = 3000;
const MODAL_CLOSE_MS = 500;

/** The ways out of profile completion. None leaves an unfinished account signed in. */
export function useCompletionFlow(inStore: boolean) {
  const screen = useNavigation<ScreenProps<'CompleteProfileScreen'>['navigation']>();
  const navigation = useRootNavigation();
  const { authStore, profileStore, shopStore } = useStores();
  const wasSubmitted = useRef(false);
  const [isSaved, setIsSaved] = useState(false);

  const handleBack = useStableCallback(async () => {
    if (wasSubmitted.current || authStore.signOut.logoutInProgress) return;
    await authStore.logout();
    if (inStore) resetToTabs(navigation);
    else navigation.navigate('LoginScreen');
  });

  useEffect(() => {
    void completionFlag.raise();
    screen.setParams({ headerLeft: () => <Header onBackPress={handleBack} /> });
  }, [screen, handleBack]);

  useHardwareBack(() => {
    void handleBack();
    return true;
  });

  async function save(payload: ProfilePayload) {
    wasSubmitted.current = true;
    const userId = authStore.user?._id;
    const outcome = await profileStore.editor.updateUsersProfileData({
      userId,
      payload,
      mode: 'activate_account',
    });
    if (outcome.status !== 'fulfilled') return;
    setIsSaved(true);
    // The account is finished now, so a link that leads her off the form that follows must not cost her the session.
    void completionFlag.lower();
    // The guest's products move only now, since she may still have left the unfinished account.
    void shopStore.bag.getCartData({ source: 'Root' });
    // The session began without a user name, by which the member's profile is reloaded.
    if (payload.user_name) authStore.renameUser(payload.user_name);
    showSuccessToast(inStore ? 'SUCCESS_COMPLETE_PROFILE_ACTIVATE' : 'SUCCESS_COMPLETE_PROFILE_FB', {
      visibilityTime: SUCCESS_MS,
    });
    setTimeout(() => openProfileEdit(navigation, { source: 'CompleteProfile' }), SUCCESS_MS);
  }

  async function turnAway() {
    await authStore.logout();
    setTimeout(() => resetToTabs(navigation), MODAL_CLOSE_MS);
  }

  const isBusy =
    profileStore.editor.updateUsersProfileLoading ||
    authStore.signOut.logoutInProgress ||
    authStore.otp.getOtpCodeLoading;
  return { isBusy, isSaved, save, turnAway, handleBack };
}
