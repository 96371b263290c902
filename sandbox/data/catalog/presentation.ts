import type { Call } from '../../kit/call';
import type { CatalogProduct } from './products';

type Amendment = (product: CatalogProduct, call: Call) => CatalogProduct;

const amendments: Amendment[] = [];

/**
 * Lets another part of the sandbox lay its state over every product that is answered, such as the
 * viewer's hearts or a running sale. The amendment returns a copy, or the product as it is.
 */
export function amendProducts(amendment: Amendment) {
  amendments.push(amendment);
}

export const presentProduct = (product: CatalogProduct, call: Call) =>
  amendments.reduce((amended, amend) => amend(amended, call), product);

export const presentProducts = (products: readonly CatalogProduct[], call: Call) =>
  products.map((product) => presentProduct(product, call));
