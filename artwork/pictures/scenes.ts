/*
 * Composes the larger illustrations: headline banners, scanning guides, covers, pop-up art and the
 * map behind the country picker. Smaller groups are built first in a box of 100 by 100 and then
 * placed as one subject, so they can be reused at different sizes. Within a picture the parts are
 * painted in the order given, so later ones lie in front. Those made with hosted() ship at density
 * 1, with a sharper version in the catalogue's hosted map.
 */
import { barcode, bubble, members, phone, qrCode, viewfinder } from '@/assets/drawing/community';
import { brush, compact, lipstick, serum, tube } from '@/assets/drawing/cosmetics';
import { flower, questionMark, sparkle, star, sticker, tick } from '@/assets/drawing/ornaments';
import { paint } from '@/assets/drawing/palette';
import { scene } from '@/assets/drawing/scene';
import {
  circle,
  dashed,
  faded,
  join,
  line,
  type Markup,
  moved,
  path,
  place,
  rect,
  ring,
  type Size,
} from '@/assets/drawing/shapes';
import { fullBag, gift, parcel, pin, shopFront } from '@/assets/drawing/shopping';
import { glow, lines, reviewCard, SERIF, shelf, sparkles } from '../kit/layout';
import { hosted, picture, square } from '../kit/picture';

function banner(size: Size, headline: string[], subject: Markup) {
  // Everything vertical hangs on this value, so the 139 and 129 high banners need no positions of
  // their own. Headlines are expected to have two lines: at a height of 98 they fall at 36 and
  // 61.6, evenly around 49.
  const middle = size[1] / 2;
  // The pale disc is meant to overflow: at a height of 98 it has a radius of 65 around 59, so the
  // frame crops it above and below and it reads as a panel behind the subject.
  return hosted(
    size,
    glow(size, paint.red, paint.rose),
    circle(306, middle + 10, middle + 16, paint.blush),
    lines(headline, 116, middle - 13, 20, paint.white, SERIF),
    place(subject, 306, middle + 4, size[1] * 0.84),
  );
}

/**
 * Painted back to front. The blush disc is 3 units wider all round than the front member and cuts
 * a clear rim into the one behind. It blends in only on a blush ground, which both the banner and
 * the scene provide; on another colour the disc itself would show.
 */
const friends = (member: Markup) =>
  join(
    place(member, 76, 44, 58),
    circle(26, 44, 32, paint.blush),
    place(members.longHair, 26, 44, 58),
    place(gift, 52, 78, 42),
  );

/**
 * The code is passed already placed in the phone's own box and has to fit the viewfinder, which is
 * 40 wide; the callers use 36 and 30. The red line runs from 28 to 72, so it sticks out 2 units on
 * each side. The two cosmetics come last and stand in front of the phone.
 */
const scanning = (code: Markup) =>
  hosted(
    [300, 300],
    place(
      scene(
        paint.blush,
        place(
          phone(join(place(viewfinder(paint.rose), 50, 50, 40), code, line('M28 50h44', paint.red, 1.2))),
          50,
          50,
          126,
        ),
      ),
      150,
      150,
      296,
    ),
    place(serum, 52, 206, 104, -8),
    place(lipstick, 246, 220, 80, 8),
  );

/**
 * The ring shares the disc's radius of 46 and is drawn last, so the rim lies over the edges of the
 * land.
 */
const globe = join(
  circle(50, 50, 46, paint.white),
  path(
    'M22 22q14-12 28-8 4 10-6 14t-4 14q-2 10-12 4T12 40q2-10 10-18ZM58 44q12-8 24 0 6 12-4 22-4 14-14 14-6-8-4-16-8-10-2-20ZM28 62q10-4 14 4t-4 16q-12-6-10-20Z',
    paint.petal,
  ),
  ring(50, 50, 46, paint.pink, 2),
);

/**
 * Several entries depend on overlap. The shelf stands at 126 on a ledge that starts at 122, so the
 * products do not float, and the box is painted after the tube and lipstick so that they seem to
 * rise out of it. On the country map the highest shape begins at 350 - 186 = 164, below the
 * quarter of 585 (about 146) that is shifted away.
 */
export const scenePictures = {
  'images/common/our_store_banner.png': banner([392, 98], ['Temukan Tavrine', 'Store terdekatmu'], shopFront),
  'images/common/our_store_banner_vn.png': banner([392, 98], ['Ghé cửa hàng', 'Tavrine gần bạn'], shopFront),
  'images/common/get-member-banner.png': banner(
    [390, 139],
    ['Ajak temanmu,', 'raih hadiahnya!'],
    friends(members.hijab),
  ),
  'images/common/get-member-banner-vn.png': banner(
    [390, 129],
    ['Mời bạn bè,', 'nhận quà xinh!'],
    friends(members.auburn),
  ),
  'images/static-ex/DEFAULT_YOUR_REVIEW.png': banner(
    [392, 98],
    ['Share your', 'beauty review'],
    join(place(bubble(paint.rose), 42, 46, 84), place(lipstick, 88, 62, 66, 12)),
  ),
  'images/common/scan-product.png': scanning(place(barcode(paint.plum), 50, 50, 36)),
  'images/common/scan-qr.png': scanning(place(qrCode(paint.plum), 50, 50, 30)),
  'images/common/collection-cover.png': hosted(
    [423, 141],
    glow([423, 141], paint.petal, paint.blush),
    rect(0, 122, 423, 19, paint.pink),
    shelf(206, 126, 108),
  ),
  'images/common/collection-icon-1.png': hosted(
    [390, 334],
    faded(0.3, ring(380, 60, 90, paint.white, 18), ring(0, 250, 70, paint.white, 14)),
    faded(0.7, place(flower(paint.white), 346, 236, 40), sparkles([390, 334], 20)),
  ),
  'images/static-ex/trust-review-popup.png': hosted(
    [320, 180],
    glow([320, 180], paint.petal, paint.blush),
    place(fullBag, 70, 90, 124),
    moved(122, 56, 0.9, reviewCard(members.longHair)),
    place(sticker(tick, paint.green), 294, 58, 26),
  ),
  'images/static-ex/cover-expert-banner.png': hosted(
    [390, 162],
    glow([390, 162], paint.berry, paint.rose),
    place(members.longHair, 195, 81, 124),
    place(compact, 82, 96, 70, -10),
    place(brush, 296, 88, 84, 16),
    place(lipstick, 332, 102, 60, 16),
  ),

  'images/common/default_get_member.png': square(160, scene(paint.blush, friends(members.auburn))),
  'images/common/review-success-stars.png': picture(
    [99, 80],
    circle(49.5, 40, 38, paint.blush),
    place(star(paint.pink), 17, 48, 28, -16),
    place(star(paint.pink), 82, 48, 28, 16),
    place(star(paint.gold), 49.5, 37, 46),
    place(sparkle(paint.gold), 84, 12, 11),
  ),
  'images/common/store-bg-shop.png': picture(
    [156, 161],
    faded(0.3, circle(112, 118, 92, paint.white)),
    faded(0.55, place(shopFront, 106, 116, 96)),
  ),
  'images/common/kivo-box-image.png': picture(
    [248, 92],
    rect(0, 0, 248, 92, paint.blush, 8),
    sparkles([248, 92], 10),
    place(tube, 168, 36, 44, -18),
    place(lipstick, 206, 32, 40, 16),
    place(parcel, 188, 56, 66),
  ),
  'images/common/map-location.png': picture(
    // The country picker shifts the top quarter off the screen.
    [390, 585],
    faded(0.5, circle(195, 350, 186, paint.petal)),
    place(globe, 195, 350, 320),
    dashed(line('M132 290q90-20 122 76', paint.berry, 3), '2 9'),
    place(pin(), 130, 256, 74),
    place(pin(paint.berry), 256, 342, 74),
    place(sparkle(paint.gold), 344, 204, 30),
    place(sparkle(paint.white), 36, 470, 22),
  ),
  'images/welcome/bg-location_not_available.png': square(
    280,
    scene(paint.blush, join(globe, place(pin(), 50, 22, 50)), sticker(questionMark, paint.berry)),
  ),
};
