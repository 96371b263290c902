import { useState } from 'react';
import { useStores } from '@/stores/useStores';
import type { BeautyTagGroup } from '@/types/beauty';
import { useWhileMissing } from './useWhileMissing';

/** The beauty tags that a filter offers, by their groups' codes. The store's answer may be about another filter. */
export function useConcernTags(codes: string[]) {
  const { categories } = useStores().reviewStore;
  const [groups, setGroups] = useState<BeautyTagGroup[] | null>(null);

  useWhileMissing(groups !== null, async () => {
    const outcome = await categories.getConcernTagsData(codes);
    if (outcome.status === 'fulfilled') setGroups(outcome.data);
  });

  return groups;
}
