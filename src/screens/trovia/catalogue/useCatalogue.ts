import { useEffect, useState } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';
import { useStores } from '@/stores/useStores';
import type { TroviaParams } from '@/types/routes/trovia';
import { BEAUTY } from '../common/categories';

/** Loads the programme and keeps the selected category: the default until a chip, a link or `id` chooses one. */
export function useCatalogue(params: TroviaParams | undefined) {
  const { kivoTroviaStore: store, profileStore, authStore } = useStores();
  const [chosenId, choose] = useState<string>();
  const [voucherId, setVoucherId] = useState<string>();
  const { authenticated } = authStore;
  const categories = store.getSettingsResponse?.menu?.categories ?? [];
  const isLinkListed = categories.some(({ _id }) => _id === params?.categoryId);

  // A guest who signs in from here comes back to catalogues of their own.
  useEffect(
    () =>
      afterInteractions(() => {
        void store.getSettingsData();
        if (authenticated) void profileStore.tier.getUserRewardLevel();
      }),
    [store, profileStore, authenticated],
  );

  useEffect(() => {
    if (!isLinkListed) return;
    choose(params?.categoryId);
    setVoucherId(params?.voucherId);
  }, [params, isLinkListed]);

  // Each navigation here brings parameters of its own; a mere return does not, and keeps the user's choice.
  useEffect(() => {
    if (params?.id) choose(params.id);
  }, [params]);

  const hasNoProducts = [store.exclusive, store.more].every(
    ({ pager }) => pager.loaded && pager.items.length === 0,
  );
  const fallback = (hasNoProducts && categories[0]) || BEAUTY;

  return {
    categories,
    selectedId: chosenId ?? fallback._id,
    choose: (categoryId: string) => choose(categoryId),
    backToBeauty: () => choose(undefined),
    voucherId,
    forgetVoucher: () => setVoucherId(undefined),
  };
}
