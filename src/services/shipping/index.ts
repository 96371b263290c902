import { API_SHIPPINGS } from '@/config/endpoints';
import { client } from '@/services/http/client';
import type { ApiResponse } from '@/types/api';
import type { ShippingConditions, ShippingOptions } from '@/types/shipping';
import { maps } from './maps';

export const shippingService = {
  getCartShipping: (conditions: ShippingConditions) =>
    client.get<ApiResponse<ShippingOptions | null>>(API_SHIPPINGS, {
      params: { filter: JSON.stringify(conditions) },
    }),
  ...maps,
};
