import type { LoyaltyLevel } from '@/types/loyalty';

const SLICES = new Map<string | undefined, [from: number, to: number]>([
  ['KIVO Star', [0, 40]],
  ['Pellar Star', [40, 75]],
  ['Vantrel Star', [75, 100]],
  ['Ossidy Star', [100, 100]],
]);

/** The filled percentage of the bar. Each of the next tier's two requirements fills half of the stage's slice. */
export function journeyProgress({ current, next }: LoyaltyLevel = {}) {
  const [from, to] = SLICES.get(current?.stage) ?? [0, 0];
  const met = [
    Number(current?.total_verified_reviews) >= Number(next?.verified_reviews_needed),
    (current?.total_shopping ?? 0) >= Number(next?.shopping_needed),
  ].filter(Boolean);
  return from + ((to - from) * met.length) / 2;
}
