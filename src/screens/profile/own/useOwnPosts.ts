import { comparer, reaction } from 'mobx';
import { useEffect } from 'react';
import { useWhileMissing } from '@/hooks/useWhileMissing';
import type { Pager } from '@/stores/core/Pager';
import { useStores } from '@/stores/useStores';

/** Keeps the user's own posts complete, and in the name and picture that the profile was saved with last. */
export function useOwnPosts({
  loaded,
  loadMore,
  refresh,
}: Pick<Pager<unknown>, 'loaded' | 'loadMore' | 'refresh'>) {
  const { account } = useStores().profileStore;

  useWhileMissing(loaded, loadMore);
  useEffect(
    () =>
      reaction(
        () => account.userProfileData,
        (profile) => profile && refresh(),
        { equals: comparer.structural },
      ),
    [account, refresh],
  );
}
