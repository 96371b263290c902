import { idOf } from '../../kit/random';
import { table } from '../../kit/state';
import { ACCOUNTS, type Account } from '../accounts';
import { KNOWN } from '../catalog/knownProducts';
import { buyableProducts, type CatalogProduct, knownProduct } from '../catalog/products';

export interface Wish {
  memberId: string;
  productId: number;
  combinationId: string;
}

const KNOWN_IDS = new Set<number>(Object.values(KNOWN));

function wishesOf({ _id, market }: Account) {
  const others = buyableProducts(market).filter(({ id }) => !KNOWN_IDS.has(id) && id % 37 === 0);
  const products = [
    ...others.slice(0, 17),
    knownProduct('soldOut', market),
    knownProduct('sizes', market),
    knownProduct('discounted', market),
  ];
  return products.map(({ id, default_combination }) => ({
    memberId: _id,
    productId: id,
    combinationId: default_combination._id,
  }));
}

/** Oldest first. The members with a history hold twenty products. */
export const wishes = table<Wish>(() => [ACCOUNTS.sari, ACCOUNTS.linh].flatMap(wishesOf));

/** A copy of the product with the member's hearts, or the product itself when it has none. */
export function withHearts(product: CatalogProduct, memberId: string | undefined): CatalogProduct {
  const own = memberId
    ? wishes.where((wish) => wish.memberId === memberId && wish.productId === product.id)
    : [];
  if (own.length === 0) return product;
  const hearted = (variant: CatalogProduct['default_combination']) => ({
    ...variant,
    is_wishlist: own.some(({ combinationId }) => combinationId === variant._id),
  });
  return {
    ...product,
    id_wishlist: idOf(`wish ${memberId} ${product.id}`),
    wishlisted: true,
    is_wishlist: true,
    combinations: product.combinations.map(hearted),
    default_combination: hearted(product.default_combination),
  };
}
