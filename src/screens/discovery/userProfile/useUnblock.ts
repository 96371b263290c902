import { useState } from 'react';
import { useSheet } from '@/components';
import { useStores } from '@/stores/useStores';
import { showErrorToast, showSuccessToast } from '@/utils/toast';

const SUCCESS_DELAY_MS = 1000;
const FAILURE_DELAY_MS = 500;

export function useUnblock(userId: string | undefined, onAfterUnblock: () => unknown) {
  const { moderation } = useStores().authStore;
  const sheet = useSheet();
  const [isLoading, setLoading] = useState(false);

  async function unblock(_id: string) {
    setLoading(true);
    const { status } = await moderation.unblockUser({ _id });
    if (status === 'rejected') setTimeout(() => showErrorToast('Failed. Try again later'), FAILURE_DELAY_MS);
    if (status !== 'fulfilled') return;
    onAfterUnblock();
    setTimeout(() => showSuccessToast('UNBLOCK_USER_SUCCESS_MSG'), SUCCESS_DELAY_MS);
  }

  async function toggleBlock(confirmed: boolean) {
    if (confirmed && userId) await unblock(userId);
    sheet.close();
    setLoading(false);
  }

  return { sheet, isLoading, toggleBlock };
}
