import type { Request } from 'express';
import type { Filter } from '@/types/api';
import { isRecord } from '@/utils/records';
import { type Market, type Member, memberOfToken } from '../data/members';
import { refuse } from './answers';

/** One request, as a route sees it. */
export class Call {
  /** Query values; the texts "undefined" and "null", which the app sends for a missing value, are left out. */
  readonly query: Partial<Record<string, string>>;

  constructor(readonly request: Request) {
    const { searchParams } = new URL(request.originalUrl, 'http://sandbox');
    this.query = Object.fromEntries([...searchParams].filter(([, text]) => !/^(undefined|null)$/.test(text)));
  }

  /** A `:name` of the route's path, or the rest that a `*name` took. */
  param(name: string) {
    return [this.request.params[name] ?? []].flat().join('/');
  }

  body<Body = Record<string, unknown>>(): Partial<Body> {
    return this.request.body ?? {};
  }

  /** The query's `filter`; a list of conditions must all hold. */
  get filter(): Filter {
    const filter = parseFilter(this.query.filter || '{}');
    if (Array.isArray(filter)) return filter.length > 0 ? { $and: filter } : {};
    return isRecord(filter) ? filter : {};
  }

  get market(): Market {
    return /\bvn\b/.test(this.request.get('VEL-PLATFORM') ?? '') ? 'vn' : 'id';
  }

  get token() {
    return this.request.get('Authorization')?.replace(/^Bearer /, '');
  }

  /** Who is asking, where guests may ask too. */
  get viewer(): Member | undefined {
    return memberOfToken(this.token);
  }

  /** Who is asking; a guest is refused. */
  get member(): Member {
    return this.viewer ?? refuse(401, 'UNAUTHORIZED_REQUEST', 'Please sign in');
  }
}

function parseFilter(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return refuse(400, 'INVALID_FILTER', 'The filter is not JSON');
  }
}

/**
 * What a file under `routes/` exports as `routes`: handlers by "METHOD /path". A handler returns the
 * payload, or an `Answer`. A fixed segment beats a `:parameter` whichever file it is in.
 */
export type Routes = Record<
  `${'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} /${string}`,
  (call: Call) => unknown
>;
