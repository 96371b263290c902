import type { KnownProduct } from '@sandbox/data/catalog/knownProducts';
import { type CatalogProduct, knownProduct } from '@sandbox/data/catalog/products';
import type { SandboxControl } from '@sandbox/SandboxControl';

/** A product as the running sandbox serves it in Indonesia, to be served again with changes. */
export async function served({ origin }: SandboxControl, key: KnownProduct): Promise<CatalogProduct> {
  const answer = await fetch(`${origin}/api/catalog/v3/products/${knownProduct(key, 'id').slug}`);
  return (await answer.json()).data;
}
