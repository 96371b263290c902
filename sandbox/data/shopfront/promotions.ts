/*
 * Builds the banners of the promotions page: two large ones, then the market's public vouchers,
 * then payment partners. Vouchers are first reshaped into advertised terms, which the campaign
 * sections use too. On this page the first three vouchers go to one location and the rest to
 * another, so with five vouchers, indexes 3 and 4 land in the second. The picture shows the code
 * as written, while the details hold it in lower case.
 */
import type { BannerLink, Promotion } from '@/types/banner';
import type { BannerVoucher } from '@/types/campaign';
import { bannerPicture } from '../../pictures/addresses';
import type { Market } from '../accounts';
import { wording } from '../cart/carts';
import { publicVouchers } from '../cart/vouchers';
import { localAmount } from '../catalog/prices';
import { type Placed, pictureBanner, textBanner } from './banners';
import { CAMPAIGN_SLUG, toCampaign, toPage, toPromotion } from './links';

type Partner = [name: string, id: string, vn: string];

/**
 * The order matters: the first two partners appear a second time as bank promotions, with a link
 * to the best sellers. Putting a new partner at the top pushes Dompetku out of that pair.
 */
const PARTNERS: Partner[] = [
  ['Bank Arunika', 'Diskon 10% dengan kartu kredit', 'Giảm 10% khi dùng thẻ tín dụng'],
  ['Dompetku', 'Cashback 15% setiap Jumat', 'Hoàn tiền 15% mỗi thứ Sáu'],
  ['Bank Samudra', 'Cicilan 0% hingga 6 bulan', 'Trả góp 0% đến 6 tháng'],
  ['Lotus Pay', 'Potongan untuk pengguna baru', 'Ưu đãi cho người dùng mới'],
];

/**
 * Shared by vouchers and partners so that both state the same period. It is fixed text, not
 * derived from a banner's dates.
 */
const period = (market: Market) => wording(market, 'Selama bulan ini', 'Trong tháng này');

/** The shop's public vouchers as banners tell of them; each code works in the bag. */
export const advertisedVouchers = (market: Market) =>
  publicVouchers(market).map(
    ({ name = '', code, rules, voucher_info }) =>
      ({
        header: name,
        voucher_code: code,
        description: `<p>${wording(market, 'Masukkan kode ini di tas belanja.', 'Nhập mã này trong giỏ hàng.')}</p>`,
        minimum_purchase: rules?.order?.min_amount,
        promo_period: period(market),
        tnc: voucher_info?.tnc,
      }) satisfies BannerVoucher,
  );

/**
 * Called without a link for the payment page and with one for the bank promotions; spreading an
 * undefined link adds nothing, so the details then hold just the terms.
 */
function partnerPromotion(
  market: Market,
  location: string,
  [name, id, vn]: Partner,
  link?: BannerLink,
): Placed<Promotion> {
  // Used twice, as the description and as the subtitle of the mobile picture, so the two can't
  // drift apart.
  const offer = wording(market, id, vn);
  // The images and details come after the spread and replace whatever textBanner set under those
  // keys. The featured picture shows the name alone, the mobile one the offer as well.
  return {
    ...textBanner(location, name, { description: `<p>${offer}</p>` }),
    images: [
      {
        type: 'featured_banner',
        url: bannerPicture({ title: name, width: 540, height: 360, shapes: ['card'] }),
      },
      { type: 'promotion_mobile', url: bannerPicture({ title: name, subtitle: offer, shapes: ['card'] }) },
    ],
    more_info: {
      ...link,
      minimum_purchase: localAmount(250_000, market),
      promo_period: period(market),
      tnc: `<ul><li>${wording(market, 'Satu kali per pengguna.', 'Mỗi khách hàng dùng một lần.')}</li></ul>`,
    },
  };
}

/** The banners of the promotions page. */
export const promotionBanners = (market: Market): Placed<Promotion>[] => [
  pictureBanner('big_promotion_banner', { title: 'Glow Festival', hue: 338 }, toCampaign(CAMPAIGN_SLUG)),
  pictureBanner('big_promotion_banner', { title: 'Payday Party', hue: 268 }, toPromotion()),
  ...advertisedVouchers(market).map(({ header, description, ...terms }, index) => ({
    ...pictureBanner(index < 3 ? 'tavrine_voucher_promotion' : 'other_voucher_promotion', {
      title: header,
      subtitle: terms.voucher_code,
      width: 600,
      height: 400,
      shapes: ['card'],
    }),
    description,
    more_info: { ...terms, voucher_code: terms.voucher_code?.toLowerCase() },
  })),
  ...PARTNERS.map((partner) => partnerPromotion(market, 'payment_promo_page', partner)),
  ...PARTNERS.slice(0, 2).map((partner) =>
    partnerPromotion(market, 'partner_bank_promotion', partner, toPage('best_seller')),
  ),
];
