import { table } from '../../kit/state';
import type { Market } from '../accounts';
import { flashSaleOffers } from '../shopfront/flashSales';

/** A variant in a running flash sale. */
export interface FlashSaleRule {
  _id: string;
  market: Market;
  combination_id: string;
  percentage: number;
  total_quota: number;
  sold_quota: number;
  /** Per order; 0 sets no limit. */
  max_item: number;
}

export const flashSaleRules = table<FlashSaleRule>(() =>
  (['id', 'vn'] as const).flatMap((market) => flashSaleOffers('live', market).map(({ rule }) => rule)),
);

export const flashSaleRuleOf = (market: Market, combinationId: string) =>
  flashSaleRules.find((rule) => rule.market === market && rule.combination_id === combinationId);

/** What one point is worth, in either currency. */
export const POINT_VALUE = 100;

/** What a variant of this shop price costs in a Trovia catalogue: these points, or this money. */
export const troviaPrice = (price: number) => ({
  value_point: Math.ceil(price / 5000) * 10,
  value_amount: Math.round(price / 2000) * 1000,
});

export const SPECIAL_PRICE_PERCENTAGE = 50;
