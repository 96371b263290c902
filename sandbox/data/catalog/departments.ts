import type { Shape } from '../../pictures/shapes';

export type VariantSet = 'lip' | 'complexion' | 'cheek' | 'eye' | 'volume' | 'largeVolume' | 'scent' | 'none';

/** A third-level category: its name, its packaging, how its products vary, and a usual price in rupiah. */
type Line = readonly [name: string, shape: Shape, variants: VariantSet, price: number];

interface DepartmentRow {
  hue: number;
  /** What reviewers rate. */
  aspects: string[];
  groups: Record<string, Line[]>;
}

const CARE_ASPECTS = ['effectiveness', 'texture', 'packaging', 'value_for_money'];

export const DEPARTMENTS = {
  'Skin Care': {
    hue: 170,
    aspects: CARE_ASPECTS,
    groups: {
      Treatment: [
        ['Serum', 'dropper', 'volume', 160_000],
        ['Toner', 'bottle', 'largeVolume', 120_000],
        ['Essence', 'bottle', 'volume', 190_000],
        ['Eye Cream', 'tube', 'none', 150_000],
      ],
      Cleanser: [
        ['Face Wash', 'tube', 'volume', 80_000],
        ['Micellar Water', 'bottle', 'largeVolume', 75_000],
        ['Cleansing Balm', 'jar', 'none', 130_000],
      ],
      Moisturizer: [
        ['Face Cream', 'jar', 'volume', 170_000],
        ['Face Mist', 'spray', 'none', 85_000],
        ['Sunscreen', 'tube', 'volume', 95_000],
      ],
      Mask: [
        ['Sheet Mask', 'sachet', 'scent', 25_000],
        ['Clay Mask', 'jar', 'none', 110_000],
      ],
    },
  },
  Makeup: {
    hue: 345,
    aspects: ['pigmentation', 'long_wear', 'texture', 'packaging', 'value_for_money'],
    groups: {
      Lips: [
        ['Lipstick', 'lipstick', 'lip', 110_000],
        ['Lip Tint', 'wand', 'lip', 85_000],
        ['Lip Gloss', 'wand', 'lip', 90_000],
      ],
      Face: [
        ['Foundation', 'pump', 'complexion', 190_000],
        ['Cushion', 'compact', 'complexion', 180_000],
        ['Concealer', 'wand', 'complexion', 100_000],
        ['Blush', 'compact', 'cheek', 95_000],
      ],
      Eyes: [
        ['Eyeshadow Palette', 'palette', 'eye', 210_000],
        ['Mascara', 'wand', 'none', 105_000],
      ],
    },
  },
  'Hair Care': {
    hue: 35,
    aspects: CARE_ASPECTS,
    groups: {
      'Hair Wash': [
        ['Shampoo', 'pump', 'largeVolume', 95_000],
        ['Conditioner', 'tube', 'largeVolume', 95_000],
      ],
      'Hair Treatment': [
        ['Hair Mask', 'jar', 'none', 120_000],
        ['Hair Oil', 'dropper', 'volume', 130_000],
        ['Hair Spray', 'spray', 'none', 90_000],
      ],
    },
  },
  'Bath & Body': {
    hue: 205,
    aspects: CARE_ASPECTS,
    groups: {
      Bath: [
        ['Body Wash', 'pump', 'scent', 70_000],
        ['Body Scrub', 'jar', 'scent', 80_000],
      ],
      'Body Care': [
        ['Body Lotion', 'pump', 'largeVolume', 90_000],
        ['Hand Cream', 'tube', 'scent', 50_000],
      ],
    },
  },
  Fragrance: {
    hue: 275,
    aspects: ['long_wear', 'packaging', 'value_for_money'],
    groups: {
      Perfume: [
        ['Eau de Parfum', 'perfume', 'volume', 340_000],
        ['Eau de Toilette', 'perfume', 'none', 240_000],
      ],
      'Light Scents': [['Body Mist', 'spray', 'scent', 80_000]],
    },
  },
  'Beauty Tools': {
    hue: 15,
    aspects: ['effectiveness', 'packaging', 'value_for_money'],
    groups: {
      Brushes: [
        ['Powder Brush', 'brush', 'none', 85_000],
        ['Contour Brush', 'brush', 'none', 70_000],
      ],
      Accessories: [['Cotton Pads', 'sachet', 'none', 30_000]],
    },
  },
} satisfies Record<string, DepartmentRow>;

export type Department = keyof typeof DEPARTMENTS;
