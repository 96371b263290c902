import { comparer, reaction } from 'mobx';
import { useEffect } from 'react';
import { useStableCallback } from '@/hooks/useStableCallback';
import { useStores } from '@/stores/useStores';

/** Runs `reload` once the profile differs from the one on show: the user's posts carry its name and picture. */
export function useProfileChange(reload: () => unknown) {
  const { account } = useStores().profileStore;
  const onChange = useStableCallback(reload);

  useEffect(
    () =>
      reaction(
        () => account.userProfileData,
        (profile) => profile && onChange(),
        { equals: comparer.structural },
      ),
    [account, onChange],
  );
}
