import type { GiftPromotion, SpecialPriceProduct } from '@/types/offers';
import { idOf } from '../../kit/random';
import type { Market } from '../accounts';
import { KNOWN } from '../catalog/knownProducts';
import { localAmount, priceSummary, variantPrice } from '../catalog/prices';
import { buyableProducts, type CatalogProduct, findProduct } from '../catalog/products';
import { sum } from '../orders/buildOrder';
import { cartItem } from './cartItem';
import { isPerk, type StoredCart, type StoredLine, selectedLines } from './carts';
import { SPECIAL_PRICE_PERCENTAGE } from './priceRules';

/** Products that a cart may take, free or at a special price, once it is worth `minimum`. */
interface Perk {
  _id: string;
  minimum: number;
  products: CatalogProduct[];
  is_mandatory?: boolean;
}

const LAST_KNOWN = Math.max(...Object.values(KNOWN));

// Not the known products, which tests put into the same cart at their usual price.
function perkProducts(market: Market) {
  const isSmall = ({ id, combinations, is_dangerous, max_price = 0 }: CatalogProduct) =>
    id > LAST_KNOWN &&
    combinations.length === 1 &&
    !is_dangerous &&
    max_price <= localAmount(120_000, market);
  return buyableProducts(market).filter(isSmall);
}

export function giftPerks(market: Market): Perk[] {
  const products = [findProduct(market, KNOWN.gift) ?? [], perkProducts(market).slice(0, 3)].flat();
  return [
    { _id: idOf('gift everyday'), minimum: localAmount(200_000, market), products: products.slice(0, 2) },
    {
      _id: idOf('gift deluxe'),
      minimum: localAmount(2_000_000, market),
      products: products.slice(2),
      is_mandatory: true,
    },
  ];
}

function specialPricePerks(market: Market): Perk[] {
  const products = perkProducts(market).slice(3, 7);
  return [
    {
      _id: idOf('special price small'),
      minimum: localAmount(100_000, market),
      products: products.slice(0, 2),
    },
    { _id: idOf('special price large'), minimum: localAmount(500_000, market), products: products.slice(2) },
  ];
}

/** What the selected ordinary lines cost: perks never earn each other. */
export const qualifyingTotal = (cart?: StoredCart) =>
  cart
    ? sum(selectedLines(cart), (line) =>
        isPerk(line) ? 0 : cartItem(cart.market, line).price_after_discount,
      )
    : 0;

export function hasEarned(cart: StoredCart, line: StoredLine) {
  const [perks, id] = line.is_applied_free_product
    ? [giftPerks(cart.market), line.applied_free_products_voucher_id]
    : [specialPricePerks(cart.market), line.special_price_voucher_id];
  const perk = perks.find(
    ({ _id, products }) => _id === id && products.some((product) => product.id === line.id),
  );
  return perk !== undefined && qualifyingTotal(cart) >= perk.minimum;
}

export const giftPromotions = (market: Market, cart?: StoredCart): GiftPromotion[] =>
  giftPerks(market).map(({ _id, minimum, products, is_mandatory = false }) => ({
    _id,
    is_mandatory,
    available_quota: 50,
    discount_info: {
      applied_free_products: products.map((product) => ({
        ...product,
        applied_free_products_voucher_id: _id,
        is_applied_free_product: qualifyingTotal(cart) >= minimum,
        is_picked:
          cart?.lines.some((line) => line.is_applied_free_product && line.id === product.id) ?? false,
        reason: { min_oder: minimum },
      })),
    },
  }));

export const specialPriceProducts = (market: Market, cart?: StoredCart): SpecialPriceProduct[] =>
  specialPricePerks(market).flatMap(({ _id, minimum, products }) =>
    products.map(({ default_combination: usual, ...product }) => {
      const { price_after_discount } = variantPrice(usual.price, { percentage: SPECIAL_PRICE_PERCENTAGE });
      const special = { ...usual, ...variantPrice(price_after_discount) };
      return {
        ...product,
        ...priceSummary([special], market),
        combinations: [special],
        default_combination: special,
        special_price_voucher_id: _id,
        is_special_price_applicable: qualifyingTotal(cart) >= minimum,
        reason: { min_oder: minimum },
      };
    }),
  );
