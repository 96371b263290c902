import type { Voucher } from '@/types/offers';
import { idOf } from '../../kit/random';
import { daysAgo, inDays } from '../../kit/time';
import { bannerPicture } from '../../pictures/addresses';
import type { Market } from '../accounts';
import { localAmount, priceText } from '../catalog/prices';
import { ordersOf } from '../orders/orders';
import { wording } from './carts';

/** Amounts are in rupiah. */
interface VoucherSeed {
  code: string;
  names: [id: string, vn: string];
  minimum: number;
  percentage?: number;
  amount?: number;
  shipping?: number;
  /** Never listed; it has to be typed. */
  isPrivate?: boolean;
}

export const FIRST_PURCHASE_CODE = 'WELCOME25';

const SEEDS: VoucherSeed[] = [
  { code: 'GLOW10', names: ['Diskon Glowing 10%', 'Giảm 10% Rạng Rỡ'], minimum: 100_000, percentage: 10 },
  {
    code: 'BEAUTY30',
    names: ['Potongan Belanja Cantik', 'Ưu Đãi Làm Đẹp'],
    minimum: 200_000,
    amount: 30_000,
  },
  { code: 'FREESHIP', names: ['Gratis Ongkir', 'Miễn Phí Vận Chuyển'], minimum: 50_000, shipping: 20_000 },
  {
    code: 'HAUL150',
    names: ['Borong Lebih Hemat', 'Mua Nhiều Giảm Nhiều'],
    minimum: 1_500_000,
    amount: 150_000,
  },
  {
    code: FIRST_PURCHASE_CODE,
    names: ['Voucher Belanja Pertama', 'Voucher Đơn Đầu Tiên'],
    minimum: 100_000,
    amount: 25_000,
    isPrivate: true,
  },
  { code: 'GIFT500', names: ['E-Gift Card', 'Thẻ Quà Tặng'], minimum: 0, amount: 500_000, isPrivate: true },
];

function voucherOf(
  { code, names, minimum, percentage, amount, shipping }: VoucherSeed,
  market: Market,
): Voucher {
  const name = wording(market, ...names);
  const min_amount = localAmount(minimum, market);
  const spend = priceText(min_amount, market);
  const terms = wording(
    market,
    `<li>Minimum belanja ${spend}.</li><li>Tidak dapat digabung dengan voucher lain atau KIVO Points.</li>`,
    `<li>Đơn hàng tối thiểu ${spend}.</li><li>Không áp dụng cùng voucher khác hoặc điểm KIVO.</li>`,
  );
  return {
    _id: idOf(`voucher ${code}`),
    name,
    code,
    code_lower: code.toLowerCase(),
    discount_type: (percentage && 'percentage') || (shipping && 'free_shipping') || 'amount',
    discount_info: {
      deduction_percentage: percentage,
      deduction_amount: amount && localAmount(amount, market),
      shipping_fee_discount: shipping && localAmount(shipping, market),
    },
    rules: { order: { min_amount } },
    image: bannerPicture({ title: name, subtitle: code }),
    from_date: daysAgo(7),
    to_date: inDays(21),
    created_at: daysAgo(7),
    voucher_info: { header: name, tnc: `<ul>${terms}</ul>` },
  };
}

export const publicVouchers = (market: Market) =>
  SEEDS.filter((seed) => !seed.isPrivate).map((seed) => voucherOf(seed, market));

export function voucherByCode(market: Market, code: string | undefined) {
  const seed = SEEDS.find((entry) => entry.code === code?.toUpperCase());
  return seed && voucherOf(seed, market);
}

export const hasOrdered = (memberId: string) =>
  ordersOf({ _id: memberId }).some((order) => order.kivo_state !== 'Cancelled');

/** Why a member's cart of this worth cannot use the voucher. */
export function voucherError(
  { code, rules }: Voucher,
  { market, user_id }: { market: Market; user_id: string },
  subtotal: number,
) {
  if (code === FIRST_PURCHASE_CODE && hasOrdered(user_id)) {
    return wording(
      market,
      'Voucher ini hanya untuk belanja pertama',
      'Voucher chỉ dành cho đơn hàng đầu tiên',
    );
  }
  const missing = (rules?.order?.min_amount ?? 0) - subtotal;
  if (missing <= 0) return undefined;
  const more = priceText(missing, market);
  return wording(
    market,
    `Belanja ${more} lagi untuk memakai voucher ini`,
    `Mua thêm ${more} để dùng voucher này`,
  );
}

/** What the voucher is worth against the products; it can be more than they cost. */
export const voucherWorth = ({ discount_info }: Voucher, subtotal: number) =>
  discount_info?.deduction_amount ??
  Math.round((subtotal * (discount_info?.deduction_percentage ?? 0)) / 100);
