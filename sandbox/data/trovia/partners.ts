import type { PartnerProgram, PartnerVoucher } from '@/types/trovia';
import { cycle, hash, idOf } from '../../kit/random';
import { table } from '../../kit/state';
import { daysAgo, inDays, now } from '../../kit/time';
import { bannerPicture } from '../../pictures/addresses';
import { ACCOUNTS, type Account, type Market } from '../accounts';
import { wording } from '../cart/carts';
import { localAmount, priceText } from '../catalog/prices';

const PARTNERS = {
  'Food & Drink': ['Kopi Senjakala', 'Matcha Mori', 'Roti Rembulan', 'Saladia', 'Boba Bloom', 'Gelato Nuvo'],
  Wellness: ['Studio Prana Loka', 'Lotus Ember Spa'],
  Lifestyle: ['Fleur Lane', 'Paperly Books'],
};

export const PARTNER_CATEGORIES = Object.keys(PARTNERS);
export const PARTNER_TAGS = ['Online', 'In Store'];

export const partnerCategoryId = (title: string) => idOf(`partner category ${title}`);

const WORTHS = [25_000, 100_000];
const RUPIAH_PER_POINT = 250;

function program(market: Market, category: string, name: string, rupiah: number, index: number) {
  const worth = priceText(localAmount(rupiah, market), market);
  const original = rupiah / RUPIAH_PER_POINT;
  const discount = index % 3 === 0 ? original / 5 : 0;
  const isForTopTier = index === 3;
  const offer: PartnerProgram = {
    _id: idOf(`partner program ${market} ${name} ${rupiah}`),
    partner: { name },
    title: `Voucher ${worth}`,
    logo: bannerPicture({ title: name, width: 300, height: 300, shapes: [] }),
    banner: bannerPicture({ title: name, subtitle: `Voucher ${worth}`, shapes: ['card'] }),
    kivo_points: {
      original_kivo_points: original,
      selling_kivo_points: original - discount,
      discount_kivo_points: discount,
    },
    applies_to: isForTopTier ? 'beauty_level' : 'all',
    rules: { amount: localAmount(rupiah * 2, market), beauty_levels: isForTopTier ? ['Ossidy Star'] : [] },
    start_date: daysAgo(60),
    end_date: inDays(45),
    tagline: `<p>${wording(market, `Hemat ${worth} di ${name}.`, `Tiết kiệm ${worth} tại ${name}.`)}</p>`,
    terms_condition: `<ul><li>${wording(market, 'Tunjukkan kode saat membayar.', 'Xuất trình mã khi thanh toán.')}</li></ul>`,
    tagging: [cycle(PARTNER_TAGS, index)],
  };
  // With the keys that the list is filtered and sorted by.
  return {
    ...offer,
    categories: [{ id: partnerCategoryId(category) }],
    value_point: original - discount,
    value_amount: rupiah,
  };
}

export const partnerPrograms = (market: Market) =>
  Object.entries(PARTNERS).flatMap(([category, names]) =>
    names
      .flatMap((name) => WORTHS.map((rupiah) => ({ name, rupiah })))
      .map(({ name, rupiah }, index) => program(market, category, name, rupiah, index)),
  );

export interface MemberVoucher extends PartnerVoucher {
  user_id: string;
  program_id: string;
}

export const voucherFor = (user_id: string, offer: PartnerProgram): MemberVoucher => ({
  ...offer,
  _id: idOf(`partner voucher ${user_id} ${offer._id}`),
  user_id,
  program_id: offer._id,
  voucher_code: `TRV${hash(user_id + offer._id)
    .toString(36)
    .toUpperCase()}`,
  redeem_date: now(),
  is_redeem: true,
  is_active: true,
  is_used: false,
  is_expired: false,
});

const PAST: Partial<PartnerVoucher>[] = [
  { redeem_date: daysAgo(4) },
  { redeem_date: daysAgo(20), is_active: false, is_used: true },
  { redeem_date: daysAgo(58), is_active: false, is_expired: true, end_date: daysAgo(5) },
];

const pastVouchers = ({ _id, market }: Account) =>
  partnerPrograms(market)
    .slice(-PAST.length)
    .map((offer, index) => ({ ...voucherFor(_id, offer), ...PAST[index] }));

export const partnerVouchers = table<MemberVoucher>(() =>
  [ACCOUNTS.sari, ACCOUNTS.linh].flatMap(pastVouchers),
);
