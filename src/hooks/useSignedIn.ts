import { reaction } from 'mobx';
import { useEffect } from 'react';
import { useStores } from '@/stores/useStores';
import { useStableCallback } from './useStableCallback';

/**
 * Runs `reread` once somebody has signed in while the screen is open, be it on a page above: what was read for a guest lacks
 * her likes. Hearts come by themselves, and a list that is read at each visit does not need it.
 */
export function useSignedIn(reread: () => unknown) {
  const { authStore } = useStores();
  const run = useStableCallback(reread);
  useEffect(
    () =>
      reaction(
        () => authStore.authenticated && authStore.user?._id,
        (member) => member && run(),
      ),
    [authStore, run],
  );
}
