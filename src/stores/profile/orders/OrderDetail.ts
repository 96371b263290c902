import { comparer } from 'mobx';
import { catalogService } from '@/services/catalog';
import { publicApiService } from '@/services/publicApi';
import { type Outcome, request } from '@/stores/core/request';
import { revokeTickets } from '@/stores/core/tickets';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure, ListQuery } from '@/types/api';
import type { Order } from '@/types/order';
import type { TroviaProduct } from '@/types/trovia';
import { upToDate } from './changeOrder';
import { firstOrder, fresher, NO_ORDER, type UpdateOrders } from './heldOrder';

const TROVIA_LINE = 'troviaLine';

export class OrderDetail {
  getOrderDetailsLoading = false;
  getOrderDetailsResponse: Order | null = null;
  getOrderDetailsError: ApiFailure | null = null;
  /** The last query; null after a failure. */
  getOrderDetailsParams: ListQuery | null = null;
  /** The catalogue details of a Trovia order's lines, in line order. */
  getProductTroviaResponse: TroviaProduct[] | null = null;
  paymentDetailsResponse: Order | null = null;
  paymentDetailsParams: { id_order: string } | null = null;

  constructor(private readonly updateHeld: UpdateOrders) {
    makeTopic(this);
  }

  async getSingleOrderDetails(query: ListQuery): Promise<Outcome<Order>> {
    // What is known of an order's lines stays while the same order is read again.
    if (!comparer.structural(this.getOrderDetailsParams, query)) this.getProductTroviaResponse = null;
    this.getOrderDetailsParams = query;
    revokeTickets(this, TROVIA_LINE);

    const outcome = await request(
      this,
      'getOrderDetails',
      upToDate(() => publicApiService.getSingleOrderDetails(query)),
      {
        about: query,
        select: firstOrder,
        onSuccess: (order) => {
          if (order) this.updateHeld((held) => fresher(held, order));
          else this.getOrderDetailsError = NO_ORDER;
        },
        onFailure: () => {
          this.getOrderDetailsParams = null;
        },
      },
    );
    if (outcome.status !== 'fulfilled') return outcome;
    if (!outcome.data) return { status: 'rejected', failure: NO_ORDER };

    await this.getProductTroviaResponseData();
    return { status: 'fulfilled', data: outcome.data };
  }

  async getProductTroviaResponseData() {
    const order = this.getOrderDetailsResponse;
    if (!order?.is_beauty_trovia) return;

    const details: TroviaProduct[] = [];
    for (const { id, aurelot_id } of order.products ?? []) {
      if (!aurelot_id) continue;
      const outcome = await request(this, { key: TROVIA_LINE }, () =>
        catalogService.getAurelotProductDetail({ aurelotId: aurelot_id, productId: id }),
      );
      if (outcome.status !== 'fulfilled') return;
      if (outcome.data) details.push(outcome.data);
    }
    this.getProductTroviaResponse = details;
  }

  paymentDetails(query: { id_order: string }) {
    this.paymentDetailsParams = query;
    return request(
      this,
      { response: 'paymentDetailsResponse' },
      () => publicApiService.paymentDetailsCallback(query),
      {
        // Another order's payment instructions must never show under this one.
        about: query,
        onFailure: () => {
          this.paymentDetailsParams = null;
        },
      },
    );
  }

  resetFetchOrderDetails() {
    this.getOrderDetailsParams = null;
    this.paymentDetailsParams = null;
  }

  updateOrders(change: (order: Order) => Order) {
    const { getOrderDetailsResponse: open } = this;
    this.getOrderDetailsResponse = open && change(open);
  }
}
