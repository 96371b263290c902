import { TIERS, type Tier, tierBadge } from '../../drawing/brand';
import { paint } from '../../drawing/palette';
import { join, lettering, outlined } from '../../drawing/shapes';
import type { IconComponent } from '../createIcon';
import { figure, motif } from '../kinds';

export type TierKey = keyof typeof TIERS;

const byTier = (draw: (tier: Tier) => IconComponent): Record<TierKey, IconComponent> => ({
  KIVO: draw(TIERS.KIVO),
  PELLAR: draw(TIERS.PELLAR),
  VANTREL: draw(TIERS.VANTREL),
  OSSIDY: draw(TIERS.OSSIDY),
});

function outlinedName({ name, deep }: Tier) {
  const title = (fill: string) => lettering(`${name} STAR`, 85, 20, 22, fill);
  return figure([170, 40], deep, (fill) => join(outlined(title(paint.white), paint.white, 5), title(fill)));
}

export const tierIcons = {
  USER_LEVEL_BADGE: byTier((tier) => motif((color) => tierBadge({ ...tier, color }), tier.color)),
  USER_LEVEL_BADGE_MELON: byTier((tier) =>
    motif((color) => tierBadge({ ...tier, color, deep: '#F0958A' }), paint.peach),
  ),
  USER_LEVEL_OUTLINED_TEXT: byTier(outlinedName),
};
