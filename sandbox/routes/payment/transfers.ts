import type { TransferConfirmation } from '@/types/orderRequests';
import { moveOrder } from '../../data/orders/buildOrder';
import { ownOrder } from '../../data/orders/orders';
import { refuse } from '../../kit/answers';
import type { Routes } from '../../kit/call';

export const routes: Routes = {
  'POST /payment-confirms/:id': (call) => {
    const order = ownOrder(call, call.param('id'));
    const { bank_name, account_number, name, receipt } = call.body<TransferConfirmation>();
    if (!bank_name || !account_number || !name || !receipt)
      refuse(400, 'BAD_REQUEST', 'The confirmation is incomplete');
    if (order.kivo_state !== 'Waiting payment' || order.payment_method?.code !== 'bank_transfer') {
      refuse(409, 'INVALID_STATE', 'This order awaits no transfer');
    }
    order.payment_method.user = { bank_name, account_number, account_name: name };
    return moveOrder(order, 'Payment verification');
  },
};
