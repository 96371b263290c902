import type { ApiResponse } from './api';

export interface WishlistEntry {
  product_combination_id?: string;
  product_id: number;
}

export interface WishlistRemoval {
  action: 'remove';
  products: WishlistEntry[];
}

/** The count stands in the envelope itself. */
export interface WishlistCount extends Pick<ApiResponse, 'success'> {
  count?: number;
}
