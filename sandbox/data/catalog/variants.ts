/*
 * Defines the shades, sizes and scents that products are sold in, each as attributes plus a factor
 * on the product's price. Small builders turn name tables into variants, and the sets are keyed by
 * the kind a product line asks for. The sets are shared by many products, so copy a variant before
 * giving it stock.
 */
import type { AttributeValue, CombinationAttributes, VariantKey } from '@/types/product';
import { idOf } from '../../kit/random';
import type { VariantSet } from './departments';

export interface VariantSeed {
  attributes: CombinationAttributes;
  /** Multiplies the product's price. */
  priceFactor: number;
  /** A usual stock unless given. */
  stock?: number;
  /** As `stock` unless given. */
  stockInVietnam?: number;
}

/**
 * The id depends on key and name alone, so equal shades of different products share one attribute
 * id.
 */
const attribute = (key: string, name: string, value = ''): AttributeValue => ({
  id: idOf(`attribute ${key} ${name}`),
  name,
  value,
});

export const variant = (key: VariantKey, name: string, priceFactor = 1, value = ''): VariantSeed => ({
  attributes: { [key]: attribute(key, name, value) },
  priceFactor,
});

/**
 * For products without a choice; it still has an attribute, so each variant has at least one.
 */
export const ONLY_VARIANT: VariantSeed = {
  attributes: { non_specify: attribute('non_specify', 'Non Specify') },
  priceFactor: 1,
};

const shades = (colours: Record<string, string>) =>
  Object.entries(colours).map(([name, colour]) => variant('shade', name, 1, colour));

const sizes = (factors: Record<string, number>) =>
  Object.entries(factors).map(([name, factor]) => variant('size', name, factor));

/**
 * Order counts: variantsOf takes from the front, so the first entries turn up most. Factors are
 * relative to the first size, which makes 100 ml cost 2.6 times 30 ml under `volume` but 1 under
 * `largeVolume`.
 */
export const VARIANT_SETS: Record<VariantSet, VariantSeed[]> = {
  lip: shades({
    'Rose Petal': '#c9566b',
    'Brick Red': '#a3352b',
    'Warm Nude': '#c58970',
    'Coral Kiss': '#ee6f5c',
    'Deep Berry': '#7d2248',
    'Mauve Muse': '#a56877',
    Terracotta: '#b85c3c',
    'Cherry Pop': '#c8102e',
  }),
  complexion: shades({
    Ivory: '#f4dcc6',
    Natural: '#e9c4a1',
    Sand: '#dcae85',
    Honey: '#c99565',
    Caramel: '#ad7549',
    Cocoa: '#82522f',
  }),
  cheek: shades({ Peach: '#f5a283', 'Baby Pink': '#f3a3b5', Apricot: '#ec9163', Plum: '#b3607e' }),
  eye: shades({ Sunset: '#d9794f', 'Rosy Dusk': '#bd7583', Mocha: '#8a6350', Smoky: '#625d6b' }),
  volume: sizes({ '30 ml': 1, '50 ml': 1.5, '100 ml': 2.6 }),
  largeVolume: sizes({ '100 ml': 1, '250 ml': 1.9, '500 ml': 3.2 }),
  scent: ['Jasmine', 'Green Tea', 'Yuzu', 'Coconut', 'Lavender'].map((name) => variant('variant', name)),
  none: [ONLY_VARIANT],
};

/**
 * The size's factor replaces the shade's, which is 1 in the shade sets: at 100,000 a mini costs
 * 55,000. Stock on the shade would be lost, so add it after splitting.
 */
const FULL_AND_MINI = sizes({ 'Full Size': 1, Mini: 0.55 });

/** Every shade in two sizes. */
export const inTwoSizes = (variants: VariantSeed[]): VariantSeed[] =>
  variants.flatMap((shade) =>
    FULL_AND_MINI.map((size) => ({ ...size, attributes: { ...shade.attributes, ...size.attributes } })),
  );
