/*
 * Chooses products for rails, banners and sections. The filters narrow a market's products, the
 * rankings order and cut a list, and the last two helpers turn products into references and back.
 */
import type { Market } from '../accounts';
import type { BrandName } from '../catalog/brands';
import { buyableProducts, type CatalogProduct, findProduct, productsOf } from '../catalog/products';

/**
 * Sorts a copy, highest rank first, so the list passed in keeps its order. Equal ranks stay in
 * their incoming order, and a short list comes back whole.
 */
const top = (products: readonly CatalogProduct[], count: number, rank: (product: CatalogProduct) => number) =>
  products.toSorted((a, b) => rank(b) - rank(a)).slice(0, count);

export const mostOrdered = (products: readonly CatalogProduct[], count: number) =>
  top(products, count, ({ total_orders }) => total_orders);

export const newest = (products: readonly CatalogProduct[], count: number) =>
  top(products, count, ({ created_at }) => Date.parse(created_at));

export const inCategory = (market: Market, name: string) =>
  buyableProducts(market).filter(({ categories }) => categories.some((category) => category.name === name));

export const ofBrand = (market: Market, name: BrandName) =>
  buyableProducts(market).filter(({ brand }) => brand.name === name);

export const onSale = (market: Market) => buyableProducts(market).filter(({ is_sale }) => is_sale);

export const valuePacks = (market: Market) =>
  productsOf(market).filter(
    (product) => product.classification === 'bundle_virtual' && product.is_active_in_tavrine,
  );

export const refsOf = (products: readonly CatalogProduct[]) => products.map(({ id, _id }) => ({ id, _id }));

/**
 * Keeps the order of the references and drops those the market has no product for, as flatMap
 * flattens the empty list away. Missing references give an empty result.
 */
export const productsNamedBy = (market: Market, refs: { id: number }[] = []) =>
  refs.flatMap(({ id }) => findProduct(market, id) ?? []);
