import { refuse } from '../../kit/answers';
import { BRANDS } from './brands';
import type { CatalogProduct } from './products';

/** The catalog repeats the status inside the payload, where the product page looks for it. */
export const inCatalog = <Row>(row: Row | undefined, what: string) =>
  row ?? refuse(404, 'NOT_FOUND', `${what} not found`, { statusCode: 404 });

export function brandsOf(products: readonly CatalogProduct[]) {
  const ids = new Set(products.map(({ brand }) => brand._id));
  return BRANDS.filter(({ _id }) => ids.has(_id));
}
