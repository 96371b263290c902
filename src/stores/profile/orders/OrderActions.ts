import { cartService } from '@/services/cart';
import { orderService } from '@/services/order';
import { publicApiService } from '@/services/publicApi';
import { orFindOut } from '@/stores/core/orFindOut';
import { attempt, submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { Order } from '@/types/order';
import type { OrderCancellation, ReceiptResult } from '@/types/orderRequests';
import { failureText } from '@/utils/failure';
import { showErrorToast } from '@/utils/toast';
import { changeOrder } from './changeOrder';
import { confirmed } from './confirmed';
import type { UpdateOrders } from './heldOrder';

/** Sends the confirmation that an order has arrived. */
const confirmReceipt = (orderId: string) =>
  changeOrder<ReceiptResult>(
    orderId,
    () => publicApiService.confirmPackageReceived(orderId),
    ({ kivo_state }) => kivo_state === 'Delivered',
  );

export class OrderActions {
  productReorderLoading = false;
  confirmPackageReceivedLoading = false;
  /** The same confirmation, asked for from the notification centre. */
  loadingConfirmPackageReceived = false;
  confirmCancelOrderLoading = false;

  constructor(private readonly updateHeld: UpdateOrders) {
    makeTopic(this);
  }

  productReorder({ cart_id, products: lines = [] }: Pick<Order, 'cart_id' | 'products'>) {
    const reorder = orFindOut<unknown>(
      () => publicApiService.productReorder({ cart_id }),
      async () => {
        const look = await attempt(cartService.getCart);
        const held = (look.status === 'fulfilled' && look.data?.products) || [];
        const isInBag = lines.some((line) => held.some(({ id }) => id === line.id));
        return isInBag ? { status: 200, data: { success: true, data: null } } : undefined;
      },
    );
    return submit(this, 'productReorder', reorder, {
      onFailure: (failure) => showErrorToast(failureText(failure)),
    });
  }

  confirmPackageReceived(orderId: string) {
    return submit(this, 'confirmPackageReceived', confirmReceipt(orderId), {
      select: ({ kivo_state, earned_point }): ReceiptResult => ({ kivo_state, earned_point }),
      onSuccess: (result) => {
        // The list stays open under the detail page, and must not offer the confirmation again.
        this.updateHeld((order) => (order._id === orderId ? { ...order, ...result } : order));
      },
    });
  }

  notificationConfirmPackageReceived(orderId: string) {
    return submit(this, { loading: 'loadingConfirmPackageReceived' }, confirmReceipt(orderId));
  }

  confirmCancelOrder(orderId: string, cancellation: OrderCancellation) {
    const cancel = changeOrder(
      orderId,
      () => orderService.cancelOrder(orderId, cancellation),
      ({ kivo_state }) => kivo_state === 'Cancelled',
    );
    return submit(this, 'confirmCancelOrder', cancel, { select: confirmed });
  }
}
