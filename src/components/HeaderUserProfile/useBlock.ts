import { useState } from 'react';
import { useStores } from '@/stores/useStores';
import { showErrorToast, showSuccessToast } from '@/utils/toast';
import { useSheet } from '../BaseModal/useSheet';

const TOAST_DELAY_MS = 1000;

const toastFailure = () => setTimeout(() => showErrorToast('Failed. Try again later'), TOAST_DELAY_MS);

/** Blocks the user whose profile is on show. */
export function useBlock() {
  const { authStore, profileStore } = useStores();
  const { otherProfile } = profileStore;
  const sheet = useSheet();
  const [isLoading, setLoading] = useState(false);

  async function block(_id: string, userName: string) {
    setLoading(true);
    const { status } = await authStore.moderation.blockUser({ _id });
    // By now the store may hold another user's profile.
    if (status === 'fulfilled' && otherProfile.getUserProfileResponse?._id === _id) {
      void otherProfile.getUserProfile(userName, { quiet: true, reset: false });
      otherProfile.modifyUserProfileStatic({ is_blocked: true, is_user_blocked: true });
    }
    if (status === 'fulfilled') setTimeout(() => showSuccessToast('BLOCK_USER_SUCCESS_MSG'), TOAST_DELAY_MS);
    if (status === 'rejected') toastFailure();
  }

  async function toggleBlock(confirm: boolean) {
    const { _id, user_name } = otherProfile.getUserProfileResponse ?? {};
    if (confirm && _id && user_name) await block(_id, user_name);
    else if (confirm) toastFailure();
    sheet.close();
    setLoading(false);
  }

  return { sheet, isLoading, toggleBlock };
}
