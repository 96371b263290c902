/*
 * Draws the small marks of the interface: tab icons, badges, toast symbols, map markers and
 * loaders. Ready-made motifs are combined with a disc, a sticker or a slash, and helpers cover the
 * marks that come in several colours or languages. The record's values are computed while the
 * module loads, so the constants it uses have to be defined above it. Nearly all are drawn in a
 * box of 100 by 100 and scaled to their side.
 */
import { logotype } from '@/assets/drawing/brand';
import { barcode, bubble, notebook, photo, silhouette, viewfinder } from '@/assets/drawing/community';
import { disc, exclamation, heart, leaf, plus, rosette, sticker, tick } from '@/assets/drawing/ornaments';
import { paint } from '@/assets/drawing/palette';
import {
  circle,
  dashed,
  ellipse,
  faded,
  join,
  lettering,
  line,
  type Markup,
  moved,
  outlined,
  place,
  rect,
  ring,
} from '@/assets/drawing/shapes';
import { bag, pin } from '@/assets/drawing/shopping';
import { picture, square } from '../kit/picture';

/**
 * The colour reaches only the rosette; the bag stays white, so the grey and berry states keep the
 * same shape.
 */
const verifiedBuyer = (color: string) =>
  square(24, rosette(color), place(bagOutline(paint.white), 50, 48, 58));

function bagOutline(color: string) {
  // The first stroke is the body, widening from 56 at the rim to 68 at the base; the second is the
  // handle, whose ends hang 12 units below the rim. The stroke of 8 is heavy because the bag is
  // shown tiny: at 58 percent of a 24 unit square it comes to about 1.1 units.
  return line('M22 34h56l6 54H16ZM36 46V28c0-20 28-20 28 0v18', color, 8);
}

// A toast of several lines crops the sides of this panel, so the mark keeps well clear of them.
const toastMark = (mark: Markup, panel: string) =>
  picture([55, 50], rect(0, 0, 55, 50, panel), place(mark, 27.5, 25, 24));

/**
 * The radius of 10.5 is half the height, which makes the ends fully round and lets the disc fill
 * the left one exactly. The text is centred at 79, close to the middle of the space from 21 to
 * 141, and is not fitted, so a longer label could run under the disc.
 */
const shopperBadge = (text: string) =>
  picture(
    [141, 21],
    rect(0, 0, 141, 21, paint.blush, 10.5),
    circle(10.5, 10.5, 10.5, paint.rose),
    place(bagOutline(paint.white), 10.5, 10, 13),
    lettering(text, 79, 10.5, 11, paint.berry),
  );

const eco = disc(place(leaf(paint.green, paint.mint), 51, 49, 60), paint.mint);
/**
 * The white stroke goes first and is 6 wider, so 3 units show on each side and part the slash from
 * whatever lies beneath.
 */
const slash = (color: string) => join(line('M18 82 82 18', paint.white, 11), line('M18 82 82 18', color, 5));

/**
 * Strokes straddle their path, so shapes are inset to avoid clipping: the dashed border starts at
 * 1 with a stroke of 1.5, reaching 0.75 outwards. The loader's red quarter follows the ring's own
 * radius of 42 and its outer edge is at 47, so it stays within the square when turned.
 */
export const markPictures = {
  'icons/bottomtab/cart.png': square(32, bag()),
  'icons/bottomtab/review.png': square(32, bubble(paint.rose)),
  'icons/bottomtab/scan.png': square(32, viewfinder(paint.rose), place(barcode(paint.plum), 50, 50, 80)),
  'icons/bottomtab/news.png': square(32, notebook),
  'icons/bottomtab/profile.png': square(32, disc(silhouette(paint.white), paint.rose)),
  'icons/add-photo-placeholder.png': square(
    80,
    dashed(outlined(rect(2, 2, 96, 96, paint.mist, 8), paint.pink, 1.6), '5 5'),
    place(photo, 48, 48, 54),
    place(sticker(plus, paint.red), 70, 66, 20),
  ),
  'icons/shopper-review.png': shopperBadge('SHOPPER REVIEW'),
  'icons/shopper-review-vn.png': shopperBadge('ĐÃ MUA HÀNG'),

  'images/common/verified-buyer-filter-badge.png': verifiedBuyer(paint.grey),
  'images/common/verified-buyer-filter-badge-active.png': verifiedBuyer(paint.berry),
  'images/common/barcode.png': square(80, barcode(paint.ink)),
  'images/common/cs-chat.png': square(
    48,
    disc(place(bubble(paint.white, place(heart(paint.red), 50, 45, 32)), 50, 52, 62), paint.red),
  ),
  'images/common/floating-add.png': square(48, disc(plus(paint.white), paint.red)),
  'images/common/out-off-stock-placeholder.png': square(
    36,
    faded(0.5, circle(50, 50, 50, paint.white)),
    slash(paint.grey),
  ),
  'images/common/shade-disabled.png': square(
    36,
    faded(0.6, circle(50, 50, 50, paint.white)),
    slash(paint.silver),
  ),
  'images/common/toast-error.png': toastMark(disc(exclamation(paint.white), paint.red), paint.blush),
  'images/common/toast-succes.png': toastMark(disc(tick(paint.white), paint.green), paint.mint),
  'images/common/tavrine-logo-word.png': picture([109, 26], lettering('tavrine', 54.5, 13, 30, paint.red)),
  'images/common/eco-logo.png': square(48, eco),
  'images/common/eco-border.png': picture(
    [358, 64],
    dashed(outlined(rect(1, 1, 356, 62, 'none', 8), paint.green, 1.5), '5 5'),
  ),
  'images/static-ex/eco-icon.png': square(48, eco),
  'images/static-ex/loader.png': square(
    48,
    ring(50, 50, 42, paint.blush, 10),
    line('M50 8a42 42 0 0 1 42 42', paint.red, 10),
  ),
  'images/static-ex/kivo-beauty-vantrel-logo.png': picture(
    [100, 52],
    moved(0, 7, 1, logotype(paint.red)),
    lettering('beauty, shared', 50, 42, 12, paint.red),
  ),

  'images/maps/default-marker.png': square(48, pin()),
  'images/maps/drag-marker.png': square(
    48,
    faded(0.25, ellipse(50, 95, 14, 5, paint.ink)),
    place(pin(paint.rose), 50, 41, 84),
  ),
  'images/maps/gps-marker.png': square(
    24,
    ring(50, 50, 32, paint.red, 9),
    circle(50, 50, 14, paint.red),
    line('M50 5v12M50 83v12M5 50h12M83 50h12', paint.red, 9),
  ),
};
