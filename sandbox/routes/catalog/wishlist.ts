/*
 * Keeps members' wished variants and lists, counts, toggles and bulk-edits them. Requests that
 * change wishes pass through `wishOf`, which checks product and variant, and `sameAs` then decides
 * which held wish is meant. Loading the module also registers an amendment that runs `withHearts`
 * on presented products.
 */
import type { WishlistEntry, WishlistRemoval } from '@/types/wishlist';
import { amendProducts } from '../../data/catalog/presentation';
import { findProduct } from '../../data/catalog/products';
import { findProducts, productPage } from '../../data/catalog/search';
import { type Wish, wishes, withHearts } from '../../data/shopfront/wishlists';
import { found, json } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';

amendProducts((product, { viewer }) => withHearts(product, viewer?._id));

/** Newest first, each showing its wished variant. */
function wishedProducts(call: Call) {
  const { _id } = call.member;
  const products = wishes
    .where(({ memberId }) => memberId === _id)
    .toReversed()
    .flatMap(({ productId, combinationId }) => {
      const product = findProduct(call.market, productId);
      // The wished variant replaces the default on a copy, so the catalogue's product stays
      // unchanged. A wish whose product or variant is not found in this market drops out of both
      // the list and the count.
      const default_combination = product?.combinations.find((variant) => variant._id === combinationId);
      return product && default_combination ? { ...product, default_combination } : [];
    });
  return findProducts(call, call.filter, products);
}

function wishOf({ member, market }: Call, entry: Partial<WishlistEntry>): Wish {
  const product = found(findProduct(market, entry.product_id ?? ''), 'Product');
  // Without a variant in the entry the product's default is wished. The check below refuses a
  // variant that belongs to another product.
  const combinationId = entry.product_combination_id ?? product.default_combination._id;
  found(
    product.combinations.find(({ _id }) => _id === combinationId),
    'Variant',
  );
  return { memberId: member._id, productId: product.id, combinationId };
}

/**
 * Member and variant make a wish unique, so two variants of one product can be held side by side.
 */
const sameAs = (wish: Wish) => (held: Wish) =>
  held.memberId === wish.memberId && held.combinationId === wish.combinationId;

export const routes: Routes = {
  'GET /v3/users/me/wishlists': (call) => productPage(wishedProducts(call), call),

  'GET /v3/users/me/wishlists/count': (call) => json({ success: true, count: wishedProducts(call).length }),

  'POST /v3/users/me/wishlists': (call) => {
    const wish = wishOf(call, call.body<WishlistEntry>());
    // Read before the change, because it decides between adding and removing and is also the new
    // state to report.
    const is_wishlisted = !wishes.find(sameAs(wish));
    if (is_wishlisted) wishes.add(wish);
    else wishes.remove(sameAs(wish));
    return { is_wishlisted };
  },

  // A list adds its entries; a record removes those it names.
  'POST /v3/users/me/wishlists/bulk': (call) => {
    const body: WishlistEntry[] | Partial<WishlistRemoval> = call.request.body ?? {};
    const entries = Array.isArray(body) ? body : (body.products ?? []);
    // `map` resolves all entries before the loop begins, so one unknown product refuses the
    // request before any wish has changed.
    for (const wish of entries.map((entry) => wishOf(call, entry))) {
      // Removing first keeps an added wish from standing twice and moves it to the end, where the
      // list takes it as the newest.
      wishes.remove(sameAs(wish));
      if (Array.isArray(body)) wishes.add(wish);
    }
  },
};
