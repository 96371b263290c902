import type { Account, Market } from '@sandbox/data/accounts';
import type { KnownProduct } from '@sandbox/data/catalog/knownProducts';
import { knownProduct } from '@sandbox/data/catalog/products';
import type { RootStore } from '@/stores/RootStore';
import { type AddToBagOptions, addToBag } from '@/utils/addToBag';
import { isVietnam } from '@/utils/session';
import { startApp } from './sandbox';

/** Presses "add to bag" on one of the sandbox's known products. */
export const addProduct = (
  { shopStore }: RootStore,
  name: KnownProduct,
  options: Partial<AddToBagOptions> = {},
) =>
  shopStore.bag.updateCartData(
    addToBag({ data: knownProduct(name, isVietnam() ? 'vn' : 'id'), qty: 1, ...options }),
  );

/** An app whose bag holds these products and has been fetched. */
export async function startWithBag(who: Account | Market, ...names: KnownProduct[]) {
  const app = await startApp(who);
  for (const name of names) await addProduct(app, name);
  await app.shopStore.bag.getCartData();
  return app;
}

/** The selected lines as [product id, quantity]. */
export const linesOf = ({ shopStore }: RootStore) =>
  shopStore.bag.getCartResponse?.products?.map(({ id, quantity }) => [id, quantity]);
