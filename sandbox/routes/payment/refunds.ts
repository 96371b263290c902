import type { BankVerification, RefundRequest } from '@/types/orderRequests';
import { sum } from '../../data/orders/buildOrder';
import { ownOrder } from '../../data/orders/orders';
import { refuse } from '../../kit/answers';
import type { Routes } from '../../kit/call';
import { now } from '../../kit/time';

const BANKS = ['Arunika', 'Cakrawala', 'Lentera', 'Nirmala', 'Samudra', 'Teratai'].map((name) => ({
  BANK_NAME: `Bank ${name}`,
  SWIFT_CODE: `${name.slice(0, 4).toUpperCase()}XXXX`,
}));

/** Any account of 8 to 16 digits exists, at any listed bank. */
function checkAccount(bankCode?: string, accountNumber = '', holder = '') {
  const isListed = BANKS.some(({ SWIFT_CODE }) => SWIFT_CODE === bankCode);
  if (!isListed || !/^\d{8,16}$/.test(accountNumber) || !holder.trim()) {
    refuse(400, 'INVALID_ACCOUNT', 'The bank account was not found');
  }
}

export const routes: Routes = {
  'GET /bca-banks': () => BANKS,

  'POST /bca-banks/verify': (call) => {
    const { bankCode, accountNumber, accountName } = call.body<BankVerification>();
    checkAccount(bankCode, accountNumber, accountName);
    return { accountNumber, accountName };
  },

  'POST /order/:id/refund': (call) => {
    const order = ownOrder(call, call.param('id'));
    const { bankCode, bankName, accountNumber, beneficiaryName } = call.body<RefundRequest>();
    if (order.refund_request_status !== 'initiated')
      refuse(409, 'INVALID_STATE', 'This order awaits no refund');
    checkAccount(bankCode, accountNumber, beneficiaryName);

    const history = order.is_partial_refund ? 'partial_refund_status_histories' : 'state_histories';
    order[history] = [
      ...(order[history] ?? []),
      { to_status: { name: 'Refund Requested' }, created_at: now() },
    ];
    order.refund_state = 'Refund Requested';
    order.refund_request_status = 'requested';
    order.refund_detail = {
      bank_name: bankName,
      account_number: accountNumber,
      account_name: beneficiaryName,
    };
    order.refund_amount = order.is_partial_refund
      ? sum(order.products, (line) => line.refunded_amount)
      : order.total_paid;
    return order;
  },
};
