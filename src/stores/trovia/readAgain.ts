import { TROVIA_PAGE_SIZE } from '@/services/publicApi/trovia';
import type { Pager } from '../core/Pager';
import { type Answer, attempt } from '../core/request';

/** Fetches the page of a list that holds an item again. Its items are replaced; null if it cannot be had. */
export async function readAgain<Item extends { _id: string }, Query>(
  pager: Pager<Item, Query>,
  fetchPage: (query: Query & { skip: number }) => Promise<Answer<Item[]>>,
  id: string,
) {
  const { items, query } = pager;
  const place = items.findIndex(({ _id }) => _id === id);
  if (!query || place < 0) return null;

  const skip = place - (place % TROVIA_PAGE_SIZE);
  const outcome = await attempt(() => fetchPage({ ...query, skip }));
  if (outcome.status !== 'fulfilled') return null;
  const page = outcome.data ?? [];
  pager.update((item) => page.find(({ _id }) => _id === item._id) ?? item);
  return page;
}
