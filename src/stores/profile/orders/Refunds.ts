import { publicApiService } from '@/services/publicApi';
import { confirmed } from '@/stores/core/confirmed';
import { attempt, request, submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { BankVerification, RefundBank, RefundRequest } from '@/types/orderRequests';
import { awaitsRefundDetails, refundStateOf } from '@/utils/orderLookups';
import { changeOrder } from './changeOrder';

export class Refunds {
  getBankListResponseLoading = false;
  getBankListResponse: RefundBank[] | null = null;
  getbankVerifyResponseLoading = false;
  getBankVerifyError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  getBanksList() {
    return request(
      this,
      { loading: 'getBankListResponseLoading', response: 'getBankListResponse' },
      publicApiService.getBanksList,
    );
  }

  /** Fulfilled only for an account that the bank confirms. */
  verifyBankDetails(account: BankVerification) {
    return submit(
      this,
      { loading: 'getbankVerifyResponseLoading', error: 'getBankVerifyError' },
      () => publicApiService.verifyBankDetails(account),
      { select: confirmed },
    );
  }

  orderRefundRequest(orderId: string, account: RefundRequest) {
    const ask = changeOrder<unknown>(
      orderId,
      () => publicApiService.orderRefundRequest(orderId, account),
      // While it still awaits an account, it may hold that of an earlier refund.
      (order) =>
        !awaitsRefundDetails(refundStateOf(order)) &&
        order.refund_detail?.account_number === account.accountNumber,
    );
    return attempt(ask);
  }
}
