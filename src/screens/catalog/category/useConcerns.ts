import { useEffect, useState } from 'react';
import { useStores } from '@/stores/useStores';
import type { CatalogTag, ConcernGroup } from '@/types/category';
import { isVietnam } from '@/utils/session';

/** The page keeps its own copy: the store's may be another department's. */
export function useConcerns(group: ConcernGroup | undefined) {
  const { tags } = useStores().shopStore;
  const [answer, setAnswer] = useState<{ group: ConcernGroup; concerns: CatalogTag[] }>();

  useEffect(() => {
    if (!group) return;
    void tags.getConcernList(group, isVietnam()).then((outcome) => {
      if (outcome.status === 'fulfilled') setAnswer({ group, concerns: outcome.data });
    });
  }, [tags, group]);

  return answer && answer.group === group ? answer.concerns : [];
}
