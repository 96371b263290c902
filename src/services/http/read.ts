import type { ApiResponse } from '@/types/api';
import type { Product } from '@/types/product';
import { client } from './client';

/** A GET that is answered in the usual envelope. */
export const read = <Payload>(url: string, params?: object) =>
  client.get<ApiResponse<Payload>>(url, { params });

export const readProducts = read<Product[]>;

export const readCount = read<number>;

/** For the lists that take their filter as JSON text. */
export const withFilterText = <Query extends { filter?: unknown }>(query: Query) => ({
  ...query,
  filter: JSON.stringify(query.filter),
});
