import { orderService } from '@/services/order';
import { publicApiService } from '@/services/publicApi';
import { submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { Order } from '@/types/order';
import type { OrderCancellation, ReceiptResult } from '@/types/orderRequests';
import { toastServerMessage } from '../toastServerMessage';
import { confirmed } from './confirmed';
import type { OrderDetail } from './OrderDetail';
import type { OrderList } from './OrderList';

export class OrderActions {
  productReorderLoading = false;
  confirmPackageReceivedLoading = false;
  /** The same confirmation, asked for from the notification centre. */
  loadingConfirmPackageReceived = false;
  confirmCancelOrderLoading = false;

  constructor(
    private readonly list: OrderList,
    private readonly detail: OrderDetail,
  ) {
    makeTopic(this);
  }

  productReorder(order: Pick<Order, 'cart_id'>) {
    return submit(this, 'productReorder', () => publicApiService.productReorder({ cart_id: order.cart_id }), {
      onFailure: toastServerMessage,
    });
  }

  confirmPackageReceived(orderId: string) {
    return submit(this, 'confirmPackageReceived', () => publicApiService.confirmPackageReceived(orderId), {
      select: ({ kivo_state, earned_point }): ReceiptResult => ({ kivo_state, earned_point }),
      onSuccess: (result) => {
        // The list stays open under the detail page, and must not offer the confirmation again.
        for (const holder of [this.list, this.detail])
          holder.updateOrder(orderId, (order) => ({ ...order, ...result }));
      },
    });
  }

  notificationConfirmPackageReceived(orderId: string) {
    return submit(this, { loading: 'loadingConfirmPackageReceived' }, () =>
      publicApiService.confirmPackageReceived(orderId),
    );
  }

  confirmCancelOrder(orderId: string, cancellation: OrderCancellation) {
    return submit(this, 'confirmCancelOrder', () => orderService.cancelOrder(orderId, cancellation), {
      select: confirmed,
    });
  }
}
