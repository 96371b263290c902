import { flower, sparkle } from '../../drawing/ornaments';
import { paint } from '../../drawing/palette';
import { circle, faded, join, line, outlined, path, place, rect, type Size } from '../../drawing/shapes';
import { backdrop, motif } from '../kinds';

const bubbles = (color: string) =>
  motif((fill) => faded(0.6, circle(68, 30, 30, fill), circle(26, 62, 16, fill)), color, 60);

const tag = (width: number, color: string) =>
  backdrop([width, 15], color, (fill) => rect(0, 0, width, 15, fill, 4));

/** A rounded panel with soft circles and sparkles in its corners, clear in the middle for text. */
const panel = ([width, height]: Size, color: string, radius = 16) =>
  backdrop([width, height], color, (fill) => {
    const unit = Math.min(width, height, 220) / 10;
    return join(
      rect(0, 0, width, height, fill, radius),
      faded(
        0.4,
        circle(unit * 1.9, height - unit * 1.9, unit * 1.4, paint.white),
        circle(width - unit * 1.6, unit * 1.6, unit * 1.1, paint.white),
      ),
      place(sparkle(paint.white), unit, unit * 1.2, unit * 0.9),
      place(sparkle(paint.white), width - unit, height - unit * 1.2, unit * 0.9),
    );
  });

const arch = ([width, height]: Size) =>
  backdrop([width, height], paint.pink, (fill) => {
    const radius = width / 2 - 12;
    const d = `M12 ${height}V${radius + 12}a${radius} ${radius} 0 0 1 ${radius * 2} 0V${height}`;
    return join(faded(0.35, path(d, fill)), line(d, fill, 1.5));
  });

const COUPON = 'M7 1h97q6 0 6 6v16a5.5 5.5 0 0 0 0 11v16q0 6-6 6H7q-6 0-6-6V34a5.5 5.5 0 0 0 0-11V7q0-6 6-6Z';

export const backdropIcons = {
  BG: panel([374, 250], paint.blush),
  BG_1: panel([374, 176], paint.blush),
  ALERT_BG: bubbles(paint.petal),
  BG_NOTES_2_CIRCLE: bubbles(paint.petal),
  VOUCHER_BUBBLE: bubbles(paint.petal),
  CREATE_COLLECTION_BG: panel([358, 120], paint.blush, 8),
  IMAGE_BACKGROUND_IMAGE: panel([358, 180], paint.blush, 8),
  PINK_INFO_BACKGROUND: panel([180, 60], paint.blush, 6),
  VIRTUAL_PAYMENT_BG: panel([342, 213], paint.blush),
  BG_CEMBUNG_PEACH: backdrop([378, 650], paint.mist, (fill) => path('M0 70Q189-50 378 70V650H0Z', fill)),

  BEAUTY_TROVIA: tag(84, paint.petal),
  EVENT_BG: tag(46, paint.lavender),
  PROMO_BACKGROUND: backdrop([111, 57], paint.mist, (fill) => path(COUPON, fill)),
  PROMO_BORDER: backdrop([111, 57], paint.pink, (fill) => line(COUPON, fill, 1)),
  BG_VOUCHER_LOGIN_VN: backdrop([111, 57], paint.blush, (fill) =>
    outlined(path(COUPON, fill), paint.pink, 0.6),
  ),

  REVIEW_SHARE_BACKGROUND: backdrop([390, 693], paint.blush, (fill) =>
    join(
      rect(0, 0, 390, 693, fill),
      faded(
        0.7,
        circle(10, 30, 120, paint.petal),
        circle(400, 420, 130, paint.petal),
        circle(20, 600, 90, paint.peach),
      ),
      place(flower(paint.white), 348, 56, 44, 12),
      place(sparkle(paint.white), 44, 70, 26),
      place(sparkle(paint.gold), 308, 92, 14),
    ),
  ),
  EXPERT_SHARE_REVIEW_1: arch([339, 511]),
  EXPERT_REVIEW_SHARE_BACKGROUND: arch([351, 511]),
};
