import { API_SHIPPINGS } from '@/config/endpoints';
import { read } from '@/services/http/read';
import type { ShippingConditions, ShippingOptions } from '@/types/shipping';
import { maps } from './maps';

export const shippingService = {
  getCartShipping: (conditions: ShippingConditions) =>
    read<ShippingOptions | null>(API_SHIPPINGS, { filter: JSON.stringify(conditions) }),
  ...maps,
};
