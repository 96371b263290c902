import type { FlashSale } from '@/types/flashSale';
import { cycle, dice, idOf } from '../../kit/random';
import type { Market } from '../accounts';
import type { FlashSaleRule } from '../cart/priceRules';
import { KNOWN } from '../catalog/knownProducts';
import { priceSummary, variantPrice } from '../catalog/prices';
import { buyableProducts, type CatalogProduct } from '../catalog/products';

const HOUR = 3_600_000;
const LENGTH_IN_HOURS = 4;

/** Hours from the start of this one, and how many products it sells. */
const SCHEDULE = { ended: [-5, 10], live: [-1, 27], next: [3, 12], later: [7, 8] } as const;

export type SessionName = keyof typeof SCHEDULE;

const NAMES: SessionName[] = ['ended', 'live', 'next', 'later'];

export const flashSaleId = (name: SessionName, market: Market = 'id') => idOf(`flash sale ${market} ${name}`);

/** The schedule moves with the clock, so that one session is always running. */
export function flashSaleSession(name: SessionName, market: Market): FlashSale {
  const start = (Math.floor(Date.now() / HOUR) + SCHEDULE[name][0]) * HOUR;
  return {
    _id: flashSaleId(name, market),
    start_date: new Date(start).toISOString(),
    end_date: new Date(start + LENGTH_IN_HOURS * HOUR).toISOString(),
    is_ended: name === 'ended',
    is_live: name === 'live',
    is_coming_soon: start > Date.now(),
  };
}

const KNOWN_IDS = new Set<number>(Object.values(KNOWN));

/** The known products keep their prices. The running session always holds some of Lumivra's. */
function productsOnOffer(name: SessionName, market: Market) {
  const plain = buyableProducts(market).filter(
    ({ id, is_sale, combinations }) => !KNOWN_IDS.has(id) && !is_sale && combinations.length === 1,
  );
  const share = plain.filter((_, index) => cycle(NAMES, index) === name);
  const featured = name === 'live' ? share.filter(({ brand }) => brand.name === 'Lumivra').slice(0, 2) : [];
  const others = share.filter((product) => !featured.includes(product));
  return [...featured, ...dice(`flash sale ${name}`).some(others, SCHEDULE[name][1] - featured.length)];
}

const SOLD_SHARES = [0.4, 0.85, 0.1, 1, 0.6, 0.25];
const QUOTA = 40;

/** What a session sells, each product with its terms. The fourth of the running session is sold out. */
export const flashSaleOffers = (name: SessionName, market: Market) =>
  productsOnOffer(name, market).map((product, index) => {
    const sold = { ended: 0.75, live: cycle(SOLD_SHARES, index), next: 0, later: 0 }[name];
    const rule: FlashSaleRule = {
      _id: flashSaleId(name, market),
      market,
      combination_id: product.default_combination._id,
      percentage: cycle([50, 35, 40, 60, 30], index),
      total_quota: QUOTA,
      sold_quota: QUOTA * sold,
      max_item: 2,
    };
    return { product, rule };
  });

export const flashSaleSessions = (market: Market) =>
  NAMES.map((name) => ({ ...flashSaleSession(name, market), offers: flashSaleOffers(name, market) }));

/** A copy of the product with the rule's variant at its sale price. */
export function atFlashPrice(
  product: CatalogProduct,
  rule: FlashSaleRule,
  fs_end_date: string,
): CatalogProduct {
  const { combination_id, percentage, total_quota, sold_quota, market } = rule;
  const quota = { is_flashsale: true, total_quota, sold_quota };
  const priced = (variant: CatalogProduct['default_combination']) =>
    variant._id === combination_id
      ? {
          ...variant,
          ...variantPrice(variant.price, { percentage }),
          ...quota,
          fs_end_date,
          stock: Math.min(variant.stock, total_quota - sold_quota),
        }
      : variant;
  const combinations = product.combinations.map(priced);
  return {
    ...product,
    ...priceSummary(combinations, market),
    ...quota,
    combinations,
    default_combination: priced(product.default_combination),
  };
}
