/*
 * Lets members redeem points for partner vouchers and later mark those vouchers as used.
 * programsFor joins the market's programs with the caller's vouchers, and the redeem route reads
 * its is_redeem flag to refuse a second redemption.
 */
import type { RedeemResult } from '@/types/trovia';
import { changePoints, pointsOf } from '../../data/points';
import { partnerPrograms, partnerVouchers, voucherFor } from '../../data/trovia/partners';
import { found, refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { list } from '../../kit/list';

const ownVouchers = ({ member }: Call) => partnerVouchers.where(({ user_id }) => user_id === member._id);

function programsFor(call: Call) {
  // Without a viewer the operand is undefined and the set is empty, so the programs can be shown
  // to a visitor and ownVouchers is not run.
  const redeemed = new Set(call.viewer && ownVouchers(call).map(({ program_id }) => program_id));
  return partnerPrograms(call.market).map((program) => ({
    ...program,
    is_redeem: redeemed.has(program._id),
  }));
}

export const routes: Routes = {
  'GET /partnership-programs': (call) => list(programsFor(call), call),

  'POST /partnership-programs/:id/redeem': (call): RedeemResult => {
    const { member } = call;
    const program = found(
      programsFor(call).find(({ _id }) => _id === call.param('id')),
      'Voucher',
    );
    const { title, partner, rules, end_date } = program;
    if (program.is_redeem) refuse(400, 'ALREADY_REDEEMED', 'You have already redeemed this voucher');
    // A program tied to tiers but listing none is refused to everyone.
    if (program.applies_to === 'beauty_level' && !rules?.beauty_levels?.includes(member.user_level ?? '')) {
      refuse(403, 'LEVEL_TOO_LOW', 'This voucher is for another member tier');
    }

    // The refusals above come first because this changes the balance: a value_point of 100 is
    // booked as -100. remaining_points is read afterwards and so includes it.
    changePoints(member, 'redeem', -program.value_point, {
      is_beauty_trovia: true,
      content: `<p><b>${partner?.name}</b> ${title}</p>`,
    });
    partnerVouchers.add(voucherFor(member._id, program));
    return { title, rules: { amount: rules?.amount, end_date }, remaining_points: pointsOf(member) };
  },

  'GET /partner-vouchers': (call) => list(ownVouchers(call), call),

  'PUT /partner-vouchers/:id': (call) => {
    const voucher = found(
      ownVouchers(call).find(({ _id }) => _id === call.param('id')),
      'Voucher',
    );
    if (!voucher.is_active) refuse(400, 'VOUCHER_INACTIVE', 'This voucher is no longer active');
    // Clearing is_active makes the check above refuse a second use.
    Object.assign(voucher, { is_used: true, is_active: false });
  },
};
