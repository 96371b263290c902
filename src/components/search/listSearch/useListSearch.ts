import { useInheritedTopic, useOwnTopic } from '@/hooks/useOwnTopic';
import { LocalSearch } from '@/stores/shop/search/LocalSearch';
import { useStores } from '@/stores/useStores';

/** A search inside one list. Its keyword is that of the search page below it. */
export function useListSearch() {
  const { shopStore } = useStores();
  const search = useInheritedTopic(shopStore, 'search');
  const localSearch = useOwnTopic(shopStore, 'localSearch', () => new LocalSearch(search));
  return { search, localSearch };
}

export type ListSearch = ReturnType<typeof useListSearch>;
