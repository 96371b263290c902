import type { LayoutRectangle } from 'react-native';

interface Size {
  width: number;
  height: number;
}

const GAP = 8;

/** Centred under the anchor and kept on the screen; above the anchor when there is no room below. */
export function placePopover(anchor: LayoutRectangle, panel: Size, screen: Size, above = false) {
  const centred = anchor.x + (anchor.width - panel.width) / 2;
  const below = anchor.y + anchor.height + GAP;
  const fitsBelow = below + panel.height + GAP <= screen.height;
  return {
    left: Math.max(GAP, Math.min(centred, screen.width - panel.width - GAP)),
    top: fitsBelow && !above ? below : Math.max(GAP, anchor.y - GAP - panel.height),
  };
}
