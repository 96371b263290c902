import { comparer } from 'mobx';
import type { Pager } from './Pager';

export const byId = ({ _id }: { _id: string }) => _id;

/** A first page. When the query is the held one, its items stay meanwhile and outlive a failure. */
export const reload = <Item, Query, Payload>(pager: Pager<Item, Query, Payload>, query: Query) =>
  pager.loaded && comparer.structural(pager.query, query) ? pager.refresh() : pager.load(query);
