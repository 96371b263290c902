import { client } from '@/services/http/client';
import type { ApiResponse } from '@/types/api';
import type { Product } from '@/types/product';

export const read = <Payload>(url: string, params?: object) =>
  client.get<ApiResponse<Payload>>(url, { params });

export const readProducts = read<Product[]>;

export const readCount = read<number>;
