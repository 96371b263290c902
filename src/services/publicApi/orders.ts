import {
  API_CARTS,
  API_MYORDER,
  API_ORDER_DETAIL,
  API_PAYMENT_CALLBACK,
  API_PAYMENTS,
} from '@/config/endpoints';
import { client } from '@/services/http/client';
import { make, repeatablePost } from '@/services/http/make';
import { read, readCount, withFilterText } from '@/services/http/read';
import type { ApiResponse, ListQuery } from '@/types/api';
import type { Order } from '@/types/order';
import type {
  BankVerification,
  CourierTracking,
  ReceiptResult,
  RefundBank,
  RefundRequest,
  TransferConfirmation,
} from '@/types/orderRequests';
import { path } from '@/utils/address';

const MY_ORDERS = `${API_MYORDER}/user/me/orders/`;
const MY_PICKUP_ORDERS = `${MY_ORDERS}self-pick-up`;

/** The order service's id of the state "received". */
const RECEIVED_STATE = '5e4ff829b421f336a2168bc8';

/** What the keyword searches send, and no other list. */
const searchQuery = (query: ListQuery) => ({
  ...withFilterText(query),
  table_sort: { field: 'created_at', sort: 'desc' },
});

const getOrders = (params: ListQuery) => read<Order[]>(MY_ORDERS, params);
const getPickupOrders = (params: ListQuery) => read<Order[]>(MY_PICKUP_ORDERS, params);

export const orders = {
  getOrderDetails: getOrders,

  getSingleOrderDetails: getOrders,

  getOrderByKeyword: (query: ListQuery) => getOrders(searchQuery(query)),

  getOrderCount: (query: ListQuery) => readCount(`${MY_ORDERS}count`, withFilterText(query)),

  getStoreOrderSelfPickup: getPickupOrders,

  getSingleStoreOrderDetails: getPickupOrders,

  getStoreOrderPickupByKeyword: (query: ListQuery) => getPickupOrders(searchQuery(query)),

  trackOrderAPICall: (orderId: string) => read<CourierTracking[]>(path`${API_ORDER_DETAIL}/${orderId}/track`),

  confirmPackageReceived: (orderId: string) =>
    client.put<ApiResponse<ReceiptResult>>(path`${API_ORDER_DETAIL}/${orderId}/status/${RECEIVED_STATE}`, {
      id_order_state: RECEIVED_STATE,
    }),

  productReorder: (body: Pick<Order, 'cart_id'>) => make(`${API_CARTS}/reorder`, body),

  getBanksList: () => read<RefundBank[]>(`${API_PAYMENTS}/bca-banks`),

  verifyBankDetails: (body: BankVerification) => repeatablePost(`${API_PAYMENTS}/bca-banks/verify`, body),

  orderRefundRequest: (orderId: string, body: RefundRequest) =>
    make(path`${API_PAYMENTS}/order/${orderId}/refund`, body),

  submitPaymentConfirmation: (orderId: string, body: TransferConfirmation) =>
    make(path`${API_PAYMENTS}/payment-confirms/${orderId}`, body),

  paymentDetailsCallback: (body: { id_order: string }) => repeatablePost<Order>(API_PAYMENT_CALLBACK, body),
};
