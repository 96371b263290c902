/*
 * Reads and changes the lines of a member's cart, lists the pickup stores by distance and sets the
 * delivery address. Adding a product and reordering open a cart when there is none, while the
 * other changes start from `ownCart`. Changes to the lines end in `changed`, because a different
 * set of lines can cost the cart an offer it held.
 */
import type { CartRemovalRequest, CartSelectionRequest, CartUpdateRequest } from '@/types/cart';
import { getDistanceFromLatLonInKm } from '@/utils/distance';
import { addressesOf } from '../../data/addresses';
import { dropLapsedOffers } from '../../data/cart/bill';
import { cartAnswer } from '../../data/cart/cartAnswer';
import { carts, findCart, ownCart, type StoredCart } from '../../data/cart/carts';
import { changeLine } from '../../data/cart/changeLine';
import { pickupStores } from '../../data/cart/shipping';
import { sum } from '../../data/orders/buildOrder';
import { ordersOf } from '../../data/orders/orders';
import { found, refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { newId } from '../../kit/random';

const openCart = (call: Call) =>
  findCart(call) ?? carts.add({ _id: newId(), user_id: call.member._id, market: call.market, lines: [] });

const changed = (cart: StoredCart) => cartAnswer(dropLapsedOffers(cart));

export const routes: Routes = {
  'GET /user/me/carts': (call) => cartAnswer(findCart(call)),

  'GET /user/me/carts/count': (call) => sum(findCart(call)?.lines, (line) => line.quantity),

  'POST /user/me/carts': (call) => {
    const cart = openCart(call);
    const { action, product, ...rest } = call.body<CartUpdateRequest>();
    if (!action || !product) refuse(400, 'INVALID_REQUEST', 'An action and a product are required');
    changeLine(cart, { action, product, ...rest });
    return changed(cart);
  },

  'POST /carts/reorder': (call) => {
    const { cart_id } = call.body<{ cart_id: string }>();
    // The search covers the member's own orders only, so the cart id of somebody else's order is
    // answered as not found.
    const order = found(
      ordersOf(call.member).find((placed) => placed.cart_id === cart_id),
      'Order',
    );
    const cart = openCart(call);
    // One refused line leaves the bag as it was.
    const trial = { ...cart };
    // The copy is shallow and starts with the cart's own `lines` array, so the bag stays as it was
    // only while `changeLine` assigns a new array instead of editing the lines in place.
    for (const { id, combination, quantity = 1, aurelot_id, buy_option } of order.products) {
      changeLine(trial, {
        action: 'add',
        product: { id, combination_id: combination?.id, quantity, aurelot_id, buy_option },
      });
    }
    // Reached only once each product of the order has been accepted. Just the lines are carried
    // over; other fields of the trial copy are dropped.
    cart.lines = trial.lines;
    return changed(cart);
  },

  'POST /user/me/carts/select-product': (call) => {
    const cart = ownCart(call);
    const { products = [] } = call.body<CartSelectionRequest>();
    for (const line of cart.lines) {
      // A line that the request does not name keeps its selection, so an empty list changes
      // nothing.
      line.is_selected =
        products.find((entry) => entry.combination_id === line.combination_id)?.is_selected ??
        line.is_selected;
    }
    return changed(cart);
  },

  'DELETE /user/me/carts/products': (call) => {
    const cart = ownCart(call);
    const { products = [] } = call.body<CartRemovalRequest>();
    // Lines are matched by variant, so removing one variant leaves other variants of the same
    // product in the bag.
    cart.lines = cart.lines.filter(
      (line) => !products.some((entry) => entry.combination_id === line.combination_id),
    );
    return changed(cart);
  },

  'GET /user/me/carts/stores': (call) => {
    const [latitude, longitude] = [Number(call.filter.latitude), Number(call.filter.longitude)];
    // A NaN distance, as from missing coordinates, counts as 0. When all distances are 0, the
    // stable sort keeps the order that `pickupStores` gave.
    return pickupStores(call.market, findCart(call))
      .map((store) => ({
        store,
        km: getDistanceFromLatLonInKm(latitude, longitude, store.latitude ?? 0, store.longitude ?? 0) || 0,
      }))
      .sort((a, b) => a.km - b.km)
      .map(({ store }) => store);
  },

  'PUT /carts/:cartId/address/:addressId': (call) => {
    const cart = ownCart(call);
    // The id in the path does not pick the cart; it only has to match the one that `ownCart`
    // returns.
    if (cart._id !== call.param('cartId')) refuse(404, 'NOT_FOUND', 'Cart not found');
    // `found` stops an address outside the member's own list before anything is assigned.
    cart.address_id = found(
      addressesOf(call.member).find(({ _id }) => _id === call.param('addressId')),
      'Address',
    )._id;
    return cartAnswer(cart);
  },
};
