import type { Market } from '../accounts';
import { buildProduct, type CatalogCombination, type CatalogProduct } from './buildProduct';
import { KNOWN, type KnownProduct } from './knownProducts';
import { PRODUCT_SEEDS } from './productSeeds';

export type { CatalogCombination, CatalogProduct };

const UNLISTED = ['gwp_non_sellable', 'bundle_non_sellable', 'mask_packages'];

function buildCatalog(market: Market) {
  const byKey = new Map<string, CatalogProduct>();
  const all = PRODUCT_SEEDS.map((seed) => {
    const members = seed.packOf?.flatMap((id) => byKey.get(`${id}`) ?? []);
    const product = buildProduct(seed, market, members ?? []);
    byKey.set(`${product.id}`, product).set(product._id, product).set(product.slug, product);
    return product;
  });
  return { byKey, listed: all.filter(({ classification }) => !UNLISTED.includes(classification)) };
}

// Built on first use and shared from then on, across resets too: copy a record before changing it.
const catalogs: Partial<Record<Market, ReturnType<typeof buildCatalog>>> = {};

function catalogOf(market: Market) {
  catalogs[market] ??= buildCatalog(market);
  return catalogs[market];
}

/** Every product that lists may show, priced for the market. Ids are the same in both markets. */
export const productsOf = (market: Market): readonly CatalogProduct[] => catalogOf(market).listed;

/** Ordinary products that can go into a bag with any other right now. */
export const buyableProducts = (market: Market) =>
  productsOf(market).filter(
    (product) =>
      product.is_in_stock && product.classification === 'sellable_products' && !product.is_pre_order,
  );

/** By `id`, `_id` or slug. */
export const findProduct = (market: Market, key: string | number) => catalogOf(market).byKey.get(`${key}`);

export function knownProduct(name: KnownProduct, market: Market = 'id') {
  const product = findProduct(market, KNOWN[name]);
  if (!product) throw new Error(`The catalog has no ${name} product`);
  return product;
}
