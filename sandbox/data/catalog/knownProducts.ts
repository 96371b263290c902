import { type BrandName, makerNamed } from './brands';
import { EGIFT_LINE, lineNamed } from './categories';
import type { ProductSeed } from './productSeed';
import { tagNamed } from './tags';
import { inTwoSizes, ONLY_VARIANT, VARIANT_SETS, variant } from './variants';

/** The ids of the products that tests and other data can rely on. */
export const KNOWN = {
  serum: 1001,
  cleanser: 1002,
  discounted: 1003,
  discountedByAmount: 1004,
  shades: 1005,
  sizes: 1006,
  shadesAndSizes: 1007,
  soldOut: 1008,
  lowStock: 1009,
  preOrder: 1010,
  dangerous: 1011,
  bundle: 1012,
  pack: 1013,
  packWithChoice: 1014,
  egift: 1015,
  reviewOnly: 1016,
  unreviewed: 1017,
  indonesiaOnly: 1018,
  vietnamOnly: 1019,
  soldOutInVietnam: 1020,
  gift: 1021,
  buyOneGetOne: 1022,
} as const;

export type KnownProduct = keyof typeof KNOWN;

export const EGIFT_NOMINALS = [1, 2.5, 5, 10].map((factor) => variant('variant', `${factor * 100}K`, factor));

type Row = [brand: BrandName, name: string, line: string, price: number, rest?: Partial<ProductSeed>];

const stocked = (stock: number) => [{ ...ONLY_VARIANT, stock }];
const firstShades = VARIANT_SETS.lip.slice(0, 5);
const pack = { classification: 'bundle_virtual' } as const;

const ROWS: Record<KnownProduct, Row> = {
  serum: [
    'Lumivra',
    'Dew Drop Radiance Serum',
    'Serum',
    150_000,
    { reviews: 48, traits: { is_trending: true } },
  ],
  cleanser: ['Sekarwening', 'Morning Rain Gentle Face Wash', 'Face Wash', 50_000],
  discounted: [
    'Hanbyeori',
    'Cloud Barrier Face Cream',
    'Face Cream',
    200_000,
    { discount: { percentage: 25 } },
  ],
  discountedByAmount: [
    'Solvaire',
    'Daylight Veil Sunscreen',
    'Sunscreen',
    120_000,
    { discount: { amount: 20_000 } },
  ],
  shades: [
    'Rouge Ondelle',
    'Velours Signature Lipstick',
    'Lipstick',
    180_000,
    // The last shade, Deep Berry, is sold out.
    { variants: firstShades.map((shade, index) => (index === 4 ? { ...shade, stock: 0 } : shade)) },
  ],
  sizes: [
    'Yukihada Lab',
    'First Snow Balancing Toner',
    'Toner',
    100_000,
    { variants: VARIANT_SETS.largeVolume },
  ],
  shadesAndSizes: [
    'Lumivra',
    'Second Skin Serum Foundation',
    'Foundation',
    240_000,
    { variants: inTwoSizes(VARIANT_SETS.complexion.slice(0, 3)) },
  ],
  soldOut: ['Lumivra', 'Midnight Repair Essence', 'Essence', 260_000, { variants: stocked(0) }],
  lowStock: ['Hanbyeori', 'Jeju Morning Clay Mask', 'Clay Mask', 90_000, { variants: stocked(3) }],
  preOrder: [
    'Rouge Ondelle',
    'Aurora Nights Eyeshadow Palette',
    'Eyeshadow Palette',
    400_000,
    { ageInDays: 2, reviews: 0, traits: { is_pre_order: true } },
  ],
  dangerous: [
    'Maison Verlaude',
    'Jardin Secret Eau de Parfum',
    'Eau de Parfum',
    750_000,
    { traits: { is_dangerous: true } },
  ],
  bundle: [
    'Sekarwening',
    'Daily Ritual Gift Box',
    'Face Wash',
    220_000,
    { traits: { classification: 'bundle_physical' } },
  ],
  pack: [
    'Lumivra',
    'Cleanse and Glow Duo',
    'Serum',
    200_000,
    { packOf: [KNOWN.serum, KNOWN.cleanser], discount: { percentage: 10 }, traits: pack },
  ],
  packWithChoice: [
    'Lumivra',
    'Glow and Kiss Duo',
    'Serum',
    300_000,
    { packOf: [KNOWN.serum, KNOWN.shades], traits: pack },
  ],
  egift: [
    'Tavrine',
    'Happy Birthday E-Gift Card',
    'Serum',
    100_000,
    { line: EGIFT_LINE, variants: EGIFT_NOMINALS, tags: [], reviews: 0, traits: { classification: 'egift' } },
  ],
  reviewOnly: ['Nuvelle Brume', 'Heritage Cold Face Cream', 'Face Cream', 320_000, { soldIn: 'nowhere' }],
  unreviewed: ['Dewloom', 'Bamboo Breeze Face Mist', 'Face Mist', 80_000, { ageInDays: 1, reviews: 0 }],
  indonesiaOnly: ['Sekarwening', 'Lulur Keraton Body Scrub', 'Body Scrub', 60_000, { soldIn: 'id' }],
  vietnamOnly: ['Mộc Liên An', 'West Lake Lotus Toner', 'Toner', 90_000, { soldIn: 'vn' }],
  soldOutInVietnam: [
    'Fenn & Willa',
    'Silk Road Hair Oil',
    'Hair Oil',
    140_000,
    { variants: [{ ...ONLY_VARIANT, stockInVietnam: 0 }] },
  ],
  gift: [
    'Lumivra',
    'Travel Mini Sheet Mask',
    'Sheet Mask',
    20_000,
    { reviews: 0, traits: { classification: 'gwp_non_sellable' } },
  ],
  buyOneGetOne: [
    'Fenn & Willa',
    'Sunday Softness Shampoo',
    'Shampoo',
    110_000,
    { hasFrame: true, traits: { is_buy_one_get_one_free: true, max_limit_per_order: 4 } },
  ],
};

const isKnown = (key: string): key is KnownProduct => key in KNOWN;

export const KNOWN_SEEDS = Object.keys(KNOWN)
  .filter(isKnown)
  .map((key, index): ProductSeed => {
    const [brand, name, line, price, rest] = ROWS[key];
    return {
      id: KNOWN[key],
      name,
      maker: makerNamed(brand),
      line: lineNamed(line),
      price,
      variants: [ONLY_VARIANT],
      tags: (brand === 'Fenn & Willa' ? ['Rambut Kering'] : ['Kulit Kering', 'Kulit Kusam']).map(tagNamed),
      ageInDays: 40 + index,
      // More than any other product, so that they lead the best-seller lists.
      orders: 30_000 - index * 500,
      reviews: 12,
      rating: 4.6,
      ...rest,
    };
  });
