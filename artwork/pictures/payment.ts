/*
 * Draws the payment method pictures as lettering, either coloured on a clear ground or white on a
 * coloured plate, plus a generic card, a waiting scene and wavy backgrounds. The helpers hand the
 * picture's size to the lettering as well, so a name is fitted to its own frame.
 */
import { hands, sticker } from '@/assets/drawing/ornaments';
import { paint } from '@/assets/drawing/palette';
import { scene } from '@/assets/drawing/scene';
import { faded, fittedLettering, moved, path, rect, type Size } from '@/assets/drawing/shapes';
import { bankCard, wallet } from '@/assets/drawing/shopping';
import { picture, square } from '../kit/picture';

/**
 * The default of 120 by 48 serves most names; a caller passes another size where the asset has
 * different proportions.
 */
const name = (text: string, color: string, size: Size = [120, 48]) =>
  picture(size, fittedLettering(text, size, color));

/**
 * Lettering is fitted to the whole plate, then shrunk to 0.8 and shifted by a tenth, which leaves
 * an even margin. On a plate of 60 by 40 the text gets 48 by 32, starting at 6, 4.
 */
const badge = (text: string, color: string, [width, height]: Size) =>
  picture(
    [width, height],
    rect(0, 0, width, height, color, 5),
    moved(width * 0.1, height * 0.1, 0.8, fittedLettering(text, [width, height], paint.white)),
  );

/**
 * The curves are drawn for a strip 360 wide and 80 high, and the shift pins that strip to the
 * foot: a height of 200 moves it down 120, a height of 80 not at all. Another width would need new
 * curves.
 */
const waves = (size: Size) =>
  picture(
    size,
    rect(0, 0, ...size, paint.mist),
    moved(
      0,
      size[1] - 80,
      1,
      path('M0 44Q90 10 180 42T360 30V80H0Z', paint.blush),
      faded(0.5, path('M0 70Q100 40 200 64T360 52V80H0Z', paint.petal)),
    ),
  );

// Providers appear by plain name: their logos are theirs.
export const paymentPictures = {
  'images/payment/atome.png': name('Atome', paint.ink),
  'images/payment/bca.png': name('BCA', paint.navy),
  'images/payment/bni.png': name('BNI', paint.teal),
  'images/payment/bri.png': name('BRI', paint.navy),
  'images/payment/cimb-clicks.png': name('CIMB Clicks', paint.berry),
  'images/payment/gopay.png': name('GoPay', paint.teal),
  'images/payment/gpn.png': badge('GPN', paint.red, [60, 40]),
  'images/payment/indomaret.png': name('Indomaret', paint.navy),
  'images/payment/kredivo.png': name('Kredivo', paint.orange, [141, 48]),
  'images/payment/linkaja.png': badge('LinkAja', paint.red, [58, 54]),
  'images/payment/mandiri.png': name('Mandiri', paint.navy),
  'images/payment/momo.png': badge('MOMO', paint.berry, [40, 40]),
  'images/payment/motionpay.png': name('MotionPay', paint.navy),
  'images/payment/octoclicks.png': name('OCTO Clicks', paint.berry, [144, 40]),
  'images/payment/ovo.png': name('OVO', paint.plum),
  'images/payment/permata-va.png': name('Permata', paint.teal),
  'images/payment/shopeepay.png': name('ShopeePay', paint.orange, [117, 48]),
  'images/payment/shopeepay-qris.png': name('ShopeePay QRIS', paint.orange, [160, 48]),
  'images/payment/vn-pay.png': name('VNPAY', paint.navy, [108, 46]),
  'images/payment/vospay.png': name('Vospay', paint.teal),
  'images/payment/default-payment.png': square(48, bankCard),
  'images/payment/waiting-payment.png': square(100, scene(paint.blush, wallet, sticker(hands, paint.bronze))),
  'images/payment/bg-orders-wave.png': waves([360, 80]),
  'images/common/payment-bg.png': waves([360, 200]),
  'images/common/cc-americanexpress.png': badge('AMEX', paint.blue, [48, 32]),
  'images/common/cc-jcb.png': badge('JCB', paint.teal, [48, 32]),
};
