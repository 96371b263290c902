/*
 * Draws the brand's letter marks and the badges and medals of its tiers as SVG text. A Tier
 * carries its colours and a finished emblem; tierBadge sets that emblem on a rosette, and
 * tierMedal sets the badge on ribbons. Later parts cover earlier ones, so the order inside join
 * matters.
 */
import { heart, rosette, sparkle, star } from './ornaments';
import { paint } from './palette';
import { circle, faded, join, line, type Markup, outlined, path, place, rect, ring } from './shapes';

/** A "k" whose arms are two petals. */
export const monogram = (fill: string, petal = fill) =>
  join(
    rect(22, 16, 15, 68, fill, 7.5),
    path('M42 49C42 28 57 16 79 16 79 37 64 49 42 49Z', petal),
    path('M42 53C64 53 79 64 79 84 57 84 42 73 42 53Z', fill),
  );

/** "KIVO" in a box of 100 by 24. */
export const logotype = (color: string) =>
  join(
    line('M5 3v18M22 3 10 12l12 9M35 3v18M47 3l9 18 9-18', color, 4.4),
    ring(85, 12, 9.4, color, 4.4),
    place(sparkle(color), 85, 12, 9),
  );

const gem = join(
  outlined(path('M26 16h48l20 26-44 48L6 42Z', paint.white), paint.white, 4),
  faded(0.35, line('M8 42h84M38 18l-6 24 18 44 18-44-6-24', paint.berry, 4)),
);

const crown = outlined(path('M8 28 32 48 50 14 68 48 92 28 82 80H18Z', paint.white), paint.white, 8);

export type Tier = { name: string; color: string; light: string; deep: string; emblem: Markup };

/**
 * satisfies checks the entries against Tier but keeps the exact keys, so TIERS.KIVO is known to
 * exist.
 */
export const TIERS = {
  KIVO: { name: 'KIVO', color: '#FA9DC5', light: '#FFE3EF', deep: '#D9558F', emblem: star(paint.white) },
  PELLAR: { name: 'PELLAR', color: '#F45990', light: '#FFD3E2', deep: '#BE2560', emblem: heart(paint.white) },
  VANTREL: { name: 'VANTREL', color: '#AE85EA', light: '#EADDFC', deep: '#7446BF', emblem: gem },
  OSSIDY: { name: 'OSSIDY', color: '#EA6EEA', light: '#FBDCFB', deep: '#A632AE', emblem: crown },
} satisfies Record<string, Tier>;

/**
 * The emblem's box of 44 has corners about 32 from the centre, inside the disc's radius of 35.
 */
export const tierBadge = ({ color, deep, emblem }: Tier) =>
  join(rosette(color), circle(50, 50, 35, deep), place(emblem, 50, 49, 44));

/**
 * The ribbons come first so that the badge hides their upper ends. At size 82 around y 42 it
 * reaches down to 83, and the tails show below it to 100.
 */
export const tierMedal = (tier: Tier) =>
  join(
    path('M32 56 18 92l14-3 8 11 12-36Z', tier.deep),
    path('M68 56 82 92l-14-3-8 11-12-36Z', tier.deep),
    place(join(tierBadge(tier), ring(50, 50, 35, paint.gold, 3)), 50, 42, 82),
  );
