import type { TierKey } from '@/assets';
import { Colors } from '@/theme';
import { tierKeyOf } from '@/utils/tiers';

export const TIER_KEYS: TierKey[] = ['KIVO', 'PELLAR', 'VANTREL', 'OSSIDY'];

/** A tier outside the ladder looks like the base tier. */
export const lookKeyOf = (tier?: string) => tierKeyOf(tier) ?? 'KIVO';

type Part = 'background' | 'star' | 'leftSpark' | 'rightSpark' | 'popupSpark';

export const TIER_PALETTES: Record<TierKey, Record<Part, string>> = {
  KIVO: {
    background: Colors.CLASSIC_ROSE,
    star: Colors.COTTON_CANDY_3,
    leftSpark: Colors.FRENCH_PINK,
    rightSpark: Colors.AMARANTH_PURPLE_LIGHTER,
    popupSpark: Colors.FRENCH_PINK,
  },
  PELLAR: {
    background: Colors.METALLIC_PINK,
    star: Colors.BAKER_MILLER_PINK_1,
    leftSpark: Colors.FRENCH_PINK,
    rightSpark: Colors.AMARANTH_PURPLE_LIGHTER,
    popupSpark: Colors.FRENCH_PINK,
  },
  VANTREL: {
    background: Colors.SOAP,
    star: Colors.BRIGHT_UBE,
    leftSpark: Colors.PALE_LAVENDER,
    rightSpark: Colors.BRIGHT_LILAC,
    popupSpark: Colors.BRIGHT_LILAC,
  },
  OSSIDY: {
    background: Colors.SHAMPOO,
    star: Colors.MEDIUM_LAVENDER_MAGENTA_1,
    leftSpark: Colors.PINK_LACE_1,
    rightSpark: Colors.ORCHID,
    popupSpark: Colors.BRIGHT_LILAC,
  },
};
