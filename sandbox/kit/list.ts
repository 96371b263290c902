import { Query } from 'mingo';
import { resolve } from 'mingo/util';
import type { Filter } from '@/types/api';
import type { Call } from './call';

/** The back ends read a single value under `$in` as a list of one. */
const withListedIn = (filter: Filter): Filter =>
  Object.fromEntries(
    Object.entries(filter).map(([key, value]) => {
      if (key === '$and' && Array.isArray(value)) return [key, value.map(withListedIn)];
      const hasIn = value instanceof Object && '$in' in value;
      return [key, hasIn ? { ...value, $in: [value.$in].flat() } : value];
    }),
  );

/** The rows that meet a document-style filter. */
export function matching<Row extends object>(rows: readonly Row[], filter: Filter): Row[] {
  const query = new Query(withListedIn(filter), { scriptEnabled: false });
  return rows.filter((row) => query.test(row as Filter));
}

/** `filter` without the keys that are switches of the back end rather than fields of a record. */
export const without = (filter: Filter, ...keys: string[]): Filter =>
  Object.fromEntries(Object.entries(filter).filter(([key]) => !keys.includes(key)));

/** Sorted by field paths such as "-review_stats.total_reviews name"; "-" is descending. */
export function sorted<Row extends object>(rows: readonly Row[], sort = ''): Row[] {
  const fields = sort.split(/[\s,]+/).filter(Boolean);
  const directions = fields.map((field) => (field.startsWith('-') ? -1 : 1));
  return rows
    .map((row) => ({ row, values: fields.map((field) => resolve(row as Filter, field.replace(/^-/, ''))) }))
    .sort((a, b) =>
      directions.reduce<number>(
        (order, sign, index) => order || sign * compare(a.values[index], b.values[index]),
        0,
      ),
    )
    .map(({ row }) => row);
}

const collator = new Intl.Collator('en');

function compare(a: unknown, b: unknown) {
  if (typeof a === 'string' || typeof b === 'string')
    return collator.compare(String(a ?? ''), String(b ?? ''));
  return Number(a ?? 0) - Number(b ?? 0) || 0;
}

/** The rows that the call's `skip` and `limit` ask for. */
export function paged<Row>(rows: readonly Row[], { query }: Call, defaultLimit = 20): Row[] {
  const skip = Number(query.skip) || 0;
  return rows.slice(skip, skip + (Number(query.limit) || defaultLimit));
}

interface ListOptions {
  /** In place of the call's own filter. */
  filter?: Filter;
  /** When the call names none. */
  sort?: string;
  limit?: number;
}

/** Answers a list query: filter, sort, skip and limit. */
export const list = <Row extends object>(rows: readonly Row[], call: Call, options: ListOptions = {}) =>
  paged(
    sorted(matching(rows, options.filter ?? call.filter), call.query.sort || options.sort),
    call,
    options.limit,
  );
