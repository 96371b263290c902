import type { Account } from '@sandbox/data/accounts';
import type { KnownProduct } from '@sandbox/data/catalog/knownProducts';
import { type CatalogProduct, knownProduct } from '@sandbox/data/catalog/products';
import type { SandboxControl } from '@sandbox/SandboxControl';
import axios from 'axios';
import type { ApiResponse } from '@/types/api';
import type { CartLineRequest, EGiftInfo } from '@/types/cart';
import type { SpecialPriceProduct } from '@/types/offers';
import type { App } from './App';

interface Contents {
  products: (KnownProduct | CatalogProduct)[];
  voucher?: string;
  /** Adds the first product on offer at a special price. */
  specialPrice?: boolean;
  /** Who receives the e-gift cards among the products. */
  egift?: EGiftInfo;
}

/** Tiles have such a button too; that of the product page or of an open sheet comes after theirs. */
export const addButton = (app: App) => app.button('Add to bag').last();

/** The storage of a guest who has one unit of a product in her bag. */
export function guestBag({ id, name, brand, default_combination: combination }: CatalogProduct) {
  const request = { id, combination_id: combination._id, quantity: 1 };
  const detail = { name, brand, combination };
  const shown = { ...request, stock: 5, is_available: true, is_selected: true, detail };
  return { notAuthenticatedCart: JSON.stringify([request]), bagListTemp: JSON.stringify([shown]) };
}

/** Fills a member's cart before the app opens, as if from another device. */
export async function fillCart(
  sandbox: SandboxControl,
  account: Account,
  { products, voucher, specialPrice, egift }: Contents,
) {
  const { token } = await sandbox.sessionOf(account);
  const carts = axios.create({
    baseURL: `${sandbox.origin}/api/cart`,
    proxy: false,
    headers: { Authorization: `Bearer ${token}`, 'VEL-PLATFORM': account.market },
  });
  const add = ({ id, default_combination }: SpecialPriceProduct, rest?: Partial<CartLineRequest>) =>
    carts.post('/user/me/carts', {
      action: 'add',
      egift_info: egift,
      product: { id, combination_id: default_combination?._id, quantity: 1, ...rest },
    });

  for (const product of products)
    await add(typeof product === 'string' ? knownProduct(product, account.market) : product);
  if (specialPrice) {
    const [offer] = (await carts.get<ApiResponse<SpecialPriceProduct[]>>('/special-price-products')).data
      .data;
    if (offer)
      await add(offer, { is_special_price: true, special_price_voucher_id: offer.special_price_voucher_id });
  }
  if (voucher) await carts.post('/carts/voucher', { voucher_code: voucher });
}
