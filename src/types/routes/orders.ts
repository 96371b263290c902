// `id` and `_id` are both the order's `_id`.
export type OrderRoutes = {
  MyOrderScreen: { orderTab?: string; activeTab?: string } | undefined;
  OrderDetailScreen: {
    id: string;
    kivoState?: string;
    selectedTab?: string;
    canTrackOrder?: boolean;
    isEvent?: boolean;
  };
  StorePickupOrderDetails: { id: string; kivoState?: string };
  SelfPickupScreen: { id: string };
  PickupByGosend: { id: string };
  RefundScreen: { _id: string; isStoreRefund?: boolean };
  ConfirmPaymentScreen: { _id: string };
};
