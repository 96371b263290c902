/*
 * Answers with the shipping options for the member's cart and one of their addresses.
 */
import { addressesOf } from '../../data/addresses';
import { ownCart } from '../../data/cart/carts';
import { shippingOptions } from '../../data/cart/shipping';
import { found } from '../../kit/answers';
import type { Routes } from '../../kit/call';

export const routes: Routes = {
  'GET /user/me/shippings': (call) => {
    // Another member's address_id finds nothing here and leaves address undefined.
    const address = addressesOf(call.member).find(({ _id }) => _id === call.filter.address_id);
    return found(shippingOptions(ownCart(call), address), 'Address');
  },
};
