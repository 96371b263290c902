import type { Region, RegionRef } from '@/types/address';

export const LEVELS = ['country', 'province', 'city', 'district'] as const;

export type Level = (typeof LEVELS)[number];
export type FullRegion = Record<Level, RegionRef>;
export type RegionPicks = Partial<FullRegion>;

export const isFullRegion = (picks: RegionPicks): picks is FullRegion =>
  LEVELS.every((level) => picks[level]?.id);

/** Equal for two picks of the same places. */
export const regionKey = (picks: RegionPicks) => LEVELS.map((level) => picks[level]?.id).join();

/** A pick empties the levels below it. */
export function withPick(picks: RegionPicks, level: Level, { _id, name }: Region): RegionPicks {
  const above = LEVELS.slice(0, LEVELS.indexOf(level)).map((kept) => [kept, picks[kept]]);
  return { ...Object.fromEntries(above), [level]: { id: _id, name } };
}

export function cityLabel({ type, name }: Region, inVietnam: boolean) {
  if (!type) return name;
  return `${type === 'Kabupaten' && !inVietnam ? 'Kab.' : type} ${name}`;
}
