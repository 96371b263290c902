import type { PriceRange } from '@/types/filters';
import { MAX_RANGE, MIN_RANGE, PRICE_STEP } from '../filterState';

export type Thumb = 0 | 1;

/** Of two thumbs on one spot, the one that is free to move towards the price. */
export function nearerThumb([lower, upper]: PriceRange, price: number): Thumb {
  if (upper === MIN_RANGE) return 1;
  return lower < MAX_RANGE && price > (lower + upper) / 2 ? 1 : 0;
}

/** Moves a thumb to the nearest step, no closer than `gap` to the other. */
export function moveThumb([lower, upper]: PriceRange, thumb: Thumb, price: number, gap: number): PriceRange {
  const step = Math.round(price / PRICE_STEP) * PRICE_STEP;
  return thumb === 0
    ? [Math.max(MIN_RANGE, Math.min(step, upper - gap)), upper]
    : [lower, Math.min(MAX_RANGE, Math.max(step, lower + gap))];
}
