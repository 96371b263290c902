import type { PartnerProgram } from '@/types/trovia';
import { redeemLabel } from './voucherRules';

const FOR_TOP_TIER = {
  _id: '1',
  kivo_points: { selling_kivo_points: 500 },
  rules: { beauty_levels: ['Ossidy Star'] },
};

test.each<[Partial<PartnerProgram>, number, string]>([
  [{ applies_to: 'beauty_level', is_redeem: true }, 0, 'Redeemed'],
  [{ applies_to: 'beauty_level' }, 0, 'Tingkatkan level KIVO Star-mu!'],
  [{ applies_to: 'specific_user' }, 499, 'Kumpulkan Lagi Kivo Pointmu'],
  [{ applies_to: 'all' }, 500, 'Redeem Voucher'],
])('below the listed tier, %j with %i points reads "%s"', (program, userPoint, label) => {
  expect(redeemLabel({ ...FOR_TOP_TIER, ...program }, { userPoint, userLevel: 'Pellar Star' })).toBe(label);
});
