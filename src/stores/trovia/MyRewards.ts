import { publicApiService } from '@/services/publicApi';
import { type HistoryQuery, TROVIA_PAGE_SIZE } from '@/services/publicApi/trovia';
import type { ApiFailure, ApiResponse, Filter } from '@/types/api';
import type { PointTransaction } from '@/types/loyalty';
import type { PartnerVoucher } from '@/types/trovia';
import { Pager } from '../core/Pager';
import { submit } from '../core/request';
import { makeTopic } from '../core/topic';
import { toastServerMessage } from '../profile/toastServerMessage';

/** The vouchers that the user redeemed, and what they spent points on. */
export class MyRewards {
  readonly vouchers = new Pager<PartnerVoucher, { filter?: Filter }>({
    limit: TROVIA_PAGE_SIZE,
    keyOf: ({ _id }) => _id,
    keepWhileLoading: true,
    fetchPage: (query, { skip }) => publicApiService.getAllPartnersVoucher({ ...query, skip }),
  });

  readonly history = new Pager<PointTransaction, HistoryQuery>({
    limit: TROVIA_PAGE_SIZE,
    keyOf: ({ _id }) => _id,
    fetchPage: (query, { skip }) => publicApiService.getTransactions({ ...query, skip }),
  });

  troviaMarkAsUsedLoading = false;
  /** The whole envelope, so that it is never null after a success. */
  troviaMarkAsUsedResponse: ApiResponse | null = null;
  troviaMarkAsUsedError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  get getAllPartnersVoucherResponse() {
    return this.vouchers.heldItems;
  }

  get getAllPartnersVoucherLoading() {
    return this.vouchers.loading || this.vouchers.loadingMore;
  }

  get getTroviaHistoryResponse() {
    return this.history.loadedItems;
  }

  get getTroviaHistoryLoading() {
    return this.history.loading || this.history.loadingMore;
  }

  getAllPartnersVoucherData(query: { filter?: Filter } = {}) {
    this.troviaMarkAsUsedResponse = null;
    return this.vouchers.load(query);
  }

  getTroviaHistoryData(query: HistoryQuery = {}) {
    return this.history.load(query);
  }

  troviaMarkAsUsedData(voucher: { id: string }) {
    this.troviaMarkAsUsedResponse = null;
    return submit(this, 'troviaMarkAsUsed', () => publicApiService.troviaMarkAsUsed(voucher), {
      select: (_, envelope) => envelope,
      onFailure: toastServerMessage,
    });
  }
}
