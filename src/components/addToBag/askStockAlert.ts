import type { Product } from '@/types/product';
import { showErrorToast, showFailure } from '@/utils/toast';
import type { AddOptions, FlowContext } from './addProduct';

/** A `combination` of null asks for the product as a whole; without one it is the default variant. */
export type AlertOptions = Pick<AddOptions, 'combination' | 'withSuggestions'>;

// A second tap on a slow connection must not register a second alert.
const underWay = new Set<string>();

/** Registers a signed-in user's back-in-stock alert, and thanks them once it is registered. */
export async function askStockAlert(
  { stores: { authStore, profileStore, shopStore }, navigation }: FlowContext,
  product: Pick<Product, 'id' | 'default_combination'>,
  { combination = product.default_combination, withSuggestions }: AlertOptions,
) {
  const { user } = authStore;
  const profile = profileStore.own.getProfileResponse;
  const email = profile?.email || user?.email;
  if (!email) return showErrorToast('Anda belum menambahkan email ke akun anda');

  const alert = `${product.id} ${combination?._id}`;
  if (underWay.has(alert)) return;
  underWay.add(alert);
  const outcome = await shopStore.product.notifyProductStockData({
    combination_id: combination?._id,
    email,
    product_id: product.id,
    user: { email, id: profile?.id || user?._id, name: profile?.name || user?.name },
  });
  underWay.delete(alert);
  if (outcome.status === 'rejected') showFailure(outcome.failure);
  if (outcome.status === 'fulfilled' && navigation.isFocused()) {
    shopStore.productSheets.show({ receipt: { type: 'notify', navigation, withSuggestions } });
  }
}
