/*
 * Draws the loyalty artwork: lettered titles, tier portraits and banners, point redemption cards
 * and reward headers. Each family has a helper that fixes the composition, and the record supplies
 * its words, tier or size. Most of these pictures are marked as hosted, so the catalogue also
 * offers them at density 3, whatever density the shipped file has. The titles are not hosted and
 * ship at the density that picture() picks.
 */
import { TIERS, type Tier, tierMedal } from '@/assets/drawing/brand';
import { sparkle, star, sticker } from '@/assets/drawing/ornaments';
import { paint } from '@/assets/drawing/palette';
import { scene } from '@/assets/drawing/scene';
import { faded, lettering, line, place, rect, type Size } from '@/assets/drawing/shapes';
import { coin, gift, ticket } from '@/assets/drawing/shopping';
import { glow, SERIF, softGlow } from '../kit/layout';
import { hosted, type Picture, picture, square } from '../kit/picture';

function title(text: string, [width, height]: Size) {
  // Estimates half the text width at 5.4 units a character plus 16 of space, since nothing here
  // measures the lettering. The cap keeps a sparkle 13 wide inside the edge, at 7 units from it.
  // 'Lustrel Benefits' has 16 characters, giving 102.4 under a cap of 112.5, so its sparkles sit
  // at 17.1 and 221.9.
  const reach = Math.min(text.length * 5.4 + 16, width / 2 - 7);
  return picture(
    [width, height],
    lettering(text, width / 2, height / 2, 21, paint.berry, SERIF),
    ...[-reach, reach].map((offset) => place(sparkle(paint.gold), width / 2 + offset, height / 2, 13)),
  );
}

/**
 * The overrides must follow the spread, because square() sets density 3 for a side of 126. With 2
 * the shipped file is 252 pixels wide.
 */
const tierPortrait = (tier: Tier): Picture => ({
  ...square(126, scene(tier.light, place(tierMedal(tier), 50, 52, 124))),
  density: 2,
  hosted: true,
});

const BANNER: Size = [390, 98];

/**
 * The two emblems stay near the ends, about 56 to 84 and 302 to 358, so the middle is left to
 * whatever is laid on top.
 */
const tierBanner = (tier: Tier) =>
  hosted(
    BANNER,
    glow(BANNER, tier.color, tier.light),
    faded(0.5, place(tier.emblem, 330, 52, 56, 12), place(tier.emblem, 70, 40, 28, -14)),
  );

/**
 * Two columns share a baseline at 101, centred near 76 and on 244, with the arrow between them
 * from 142 to 176. The larger coin is drawn second and overlaps the smaller one.
 */
const redemption = (points: string, discount: string) =>
  hosted(
    [320, 125],
    rect(0, 0, 320, 125, paint.blush, 16),
    place(coin(), 62, 54, 46),
    place(coin(), 88, 48, 56),
    lettering(points, 76, 101, 14, paint.berry),
    line('M142 52h34m-11-11 11 11-11 11', paint.berry, 4),
    place(ticket(), 244, 50, 92, -8),
    lettering(discount, 244, 101, 14, paint.berry),
  );

/**
 * Heights are measured from the foot, so both objects keep their distance from it: the gift sits
 * at 150 in a header of 220 and at 202 in one of 272. The horizontal positions are fixed and suit
 * a width of 390.
 */
const rewardsHeader = (size: Size) =>
  hosted(
    size,
    softGlow(size, paint.red, paint.pink),
    faded(0.3, place(gift, 336, size[1] - 70, 110, 12), place(coin(), 40, size[1] - 90, 44, -12)),
  );

/**
 * Both language versions of a title share one size, so swapping them does not change the space
 * they take. The shadowed lettering is drawn twice, with the pale copy first and 2 units right and
 * down; in the other order it would cover the dark text.
 */
export const loyaltyPictures = {
  'images/kivo-lustrel/about-kivo-points.png': title('Tentang KIVO Points', [263, 38]),
  'images/kivo-lustrel/about-kivo-points-vn.png': title('Về điểm KIVO', [263, 38]),
  'images/kivo-lustrel/lustrel-benefits.png': title('Lustrel Benefits', [239, 34]),
  'images/kivo-lustrel/lustrel-benefits-vn.png': title('Quyền lợi Lustrel', [239, 34]),
  'images/kivo-lustrel/lustrel-journey.png': title('Lustrel Journey', [239, 34]),
  'images/kivo-lustrel/lustrel-journey-vn.png': title('Hành trình Lustrel', [239, 34]),
  'images/kivo-lustrel/get-all-rewards-text.png': title('Raih Semua Rewards', [263, 38]),
  'images/kivo-lustrel/get-all-rewards-text-vn.png': title('Nhận trọn ưu đãi', [263, 38]),
  'images/kivo-lustrel/how-to-earn-kivo-points-text.png': title('Cara Dapat KIVO Points', [296, 44]),
  'images/kivo-lustrel/how-to-earn-kivo-points-text-vn.png': title('Cách tích điểm KIVO', [296, 44]),
  'images/kivo-lustrel/kivo-point-redemption-text.png': title('Tukar KIVO Points', [251, 33]),
  'images/kivo-lustrel/kivo-point-redemption-text-vn.png': title('Đổi điểm KIVO', [251, 33]),
  'images/kivo-lustrel/kivo-lustrel-shadow-text.png': hosted(
    [280, 29],
    lettering('KIVO LUSTREL', 142, 15.5, 30, paint.petal, SERIF),
    lettering('KIVO LUSTREL', 140, 13.5, 30, paint.berry, SERIF),
  ),
  'images/kivo-lustrel/kivo-level-down.png': square(
    100,
    scene(paint.blush, place(star(paint.pink), 50, 50, 92)),
    // On the left: the pop-up lays the tier's badge over the right corner.
    place(
      sticker((ink) => line('M50 28v44M32 55l18 18 18-18', ink, 9), paint.berry),
      24,
      73,
      25,
    ),
  ),
  'images/kivo-lustrel/kivo-star-profile.png': tierPortrait(TIERS.KIVO),
  'images/kivo-lustrel/pellar-star-profile.png': tierPortrait(TIERS.PELLAR),
  'images/kivo-lustrel/vantrel-star-profile.png': tierPortrait(TIERS.VANTREL),
  'images/kivo-lustrel/ossidy-star-profile.png': tierPortrait(TIERS.OSSIDY),
  'images/kivo-lustrel/kivo-point-redemption-image.png': redemption('KIVO Points', 'Diskon belanja'),
  'images/kivo-lustrel/kivo-point-redemption-image-vn.png': redemption('Điểm KIVO', 'Ưu đãi mua sắm'),

  'images/static-ex/default-banner-kivo-star.png': tierBanner(TIERS.KIVO),
  'images/static-ex/default-banner-pellar-star.png': tierBanner(TIERS.PELLAR),
  'images/static-ex/default-banner-vantrel-star.png': tierBanner(TIERS.VANTREL),
  'images/static-ex/default-banner-ossidy-star.png': tierBanner(TIERS.OSSIDY),
  'images/static-ex/default-banner-profile.png': hosted(
    [384, 144],
    glow([384, 144], paint.petal, paint.blush),
    place(gift, 138, 72, 96, -8),
    place(ticket(paint.berry), 240, 76, 120, 8),
  ),
  'images/static-ex/default-bg-trovia-reward.png': rewardsHeader([390, 220]),
  'images/common/trovia-head-bg.png': rewardsHeader([390, 272]),
  'images/static-ex/trovia-default-category.png': square(48, gift),
};
